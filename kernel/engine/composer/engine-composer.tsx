/*
 * Lays out the draft field with its tools and connects them to the engine, which owns the draft,
 * the attachments and the busy state. Only the focus, the field height and the optimizing are
 * handled here. Typing, clearing and optimizing all write through the same setter, so whatever
 * depends on the draft follows from one value. While the engine is busy, the field is locked and
 * the microphone is gone.
 */
import { useRef, useState } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';
import { buildEngineTools } from '@/kernel/engine/draft/engine-tools';
import type { HomeEngine } from '@/kernel/engine/use-home-engine';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { useTexts } from '@/kernel/i18n/use-texts';
import { ModuleGate } from '@/kernel/modules/module-gate';
import { hapticLight } from '@/kernel/platform/haptics';
import { createLateCode, useLateCode } from '@/kernel/surfaces/screens/late-code';
import { usePressGuard } from '@/kernel/ui/buttons/press-guard';
import { AppToolIcon } from '@/kernel/ui/controls/app-tool-icon';
import { InputClearButton } from '@/kernel/ui/controls/input-clear-button';
import { NoteSwitch } from '@/kernel/ui/controls/note-switch';
import { AppInput } from '@/kernel/ui/fields/app-input';
import { useFieldHeight } from '@/kernel/ui/fields/use-field-height';
import { space } from '@/kernel/ui/theme/tokens';
import { EngineAttachSlot } from './attach-chips';
import { EngineSend } from './engine-send';
import { EngineShuffle } from './engine-shuffle';
import { OptimizeButton } from './optimize-button';
import { useOptimize } from './use-optimize';

/**
 * The chip's module is imported on demand, so it does not weigh on the first display of the
 * composer.
 */
const chipCode = createLateCode(async () => (await import('./lab-send-chip')).LabSendChip);

interface EngineComposerProps {
  engine: HomeEngine;
  onFocus?: () => void;
}

/** The field that takes every wish, with all that can be added to it. */
export function EngineComposer({ engine, onFocus }: EngineComposerProps) {
  const home = useTexts(HOME_TEXTS);
  const { draft, setDraft, assets, placeholder, busy } = engine;
  const [isFocused, setFocused] = useState(false);
  const input = useRef<TextInputInstance>(null);
  // The field is at least 84 high and in practice has no upper limit, so long drafts make it grow.
  const height = useFieldHeight({ input, text: draft, min: 84, max: Number.MAX_SAFE_INTEGER });
  // The improved text replaces the draft itself; no separate copy of the earlier words is kept
  // here.
  const { isOptimizing, optimize } = useOptimize({ text: draft, busy, onOptimized: setDraft });
  // Blanks alone are no text. A draft of two spaces shows neither the clear button nor the shuffle
  // button, since the latter asks for a draft that is really empty.
  const hasText = draft.trim() !== '';
  // All buttons share one guard. The first tap may put another button in the same place, and a quick second tap would
  // hit it.
  const accepts = usePressGuard();
  // Wraps an action into a press handler that drops the tap when the guard refuses it. Optimize,
  // send and stop must use the same guard: were each to have its own, a double tap on send could
  // go on to stop what it had just started.
  const once = (act: () => void) => () => {
    if (accepts()) act();
  };
  // The code is wanted only once there is text. Until it has arrived the value is empty, so the
  // chip is checked for before it is rendered.
  const { value: SendChip } = useLateCode(chipCode, hasText);

  return (
    <View style={styles.column}>
      <View>
        <AppInput
          ref={input}
          label={home.engineTitle}
          value={draft}
          onChangeText={setDraft}
          placeholder={placeholder}
          multiline
          editable={!busy}
          onFocus={() => {
            // Focus is tracked so that the shuffle button leaves the corner as soon as somebody is
            // about to type, even in an empty field.
            setFocused(true);
            onFocus?.();
          }}
          onBlur={() => setFocused(false)}
          style={[height, styles.field]}
        />
        <View style={styles.corner}>
          {hasText && <InputClearButton size="icon" onClear={() => setDraft('')} />}
          {draft === '' && !isFocused && !busy && <EngineShuffle onPress={engine.shuffle} />}
        </View>
      </View>
      {hasText && (
        <View style={styles.choices}>
          <ModuleGate id="home.engineNote">
            <NoteSwitch label={home.engineNote} on={engine.noteOn} onPress={engine.toggleNote} />
          </ModuleGate>
          <OptimizeButton
            isOptimizing={isOptimizing}
            disabled={busy}
            onPress={once(() => void optimize(draft))}
          />
        </View>
      )}
      {hasText && SendChip && <SendChip pending={engine.plan} prompt={draft} />}
      <EngineAttachSlot items={assets} onRemove={engine.dropAsset} />
      <View style={styles.footer}>
        <ModuleGate id="home.engineTools">
          {buildEngineTools(home).map((tool) => (
            <AppToolIcon
              key={tool.kind}
              name={tool.icon}
              accessibilityLabel={tool.label}
              round
              size={32}
              onPress={() => {
                // The tap is felt even while the engine is busy, although nothing is attached
                // then.
                hapticLight();
                // The tools stay visible during work, unlike the microphone, so the busy state has
                // to be checked at the press.
                if (!busy) void engine.attach(tool);
              }}
            />
          ))}
        </ModuleGate>
        <View style={styles.gap} />
        {!busy && (
          <AppToolIcon
            name="mic"
            accessibilityLabel={home.engineMic}
            round
            size={36}
            onPress={engine.speak}
          />
        )}
        <EngineSend busy={busy} onPress={once(engine.send)} onStop={once(engine.stop)} />
      </View>
    </View>
  );
}

/**
 * The corner buttons lie over the field and take no space in the layout, so the field's top
 * padding must grow if they do. In the footer the empty gap takes up the free width and pushes the
 * microphone and the send button to the end.
 */
const styles = StyleSheet.create({
  column: { gap: space.md },
  // Room for the button in the corner above the first line.
  field: { paddingTop: 34 },
  corner: { position: 'absolute', top: space.sm, end: space.sm },
  choices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.sm },
  footer: { flexDirection: 'row', alignItems: 'center', gap: space.md },
  gap: { flex: 1 },
});

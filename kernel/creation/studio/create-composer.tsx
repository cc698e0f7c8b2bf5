/*
 * Holds the card in which a request is written or dictated and then sent. The text belongs to the
 * parent and goes through its callbacks; the picks of shape and style are kept here, tied to the
 * kind of work. The category gives the words and the accent, and its kind selects the lane, from
 * which come the offered choices and the model. Typed and spoken requests meet in one function,
 * which adds picks and model and hands them to the run. While a run is under way, the main button
 * stops it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RefineSwitch } from '@/kernel/assistant/prompts/refine-switch';
import type { CreationKind } from '@/kernel/bff/creation/creation-job';
import type { CreateCategoryEntry } from '@/kernel/creation/categories';
import type { CreateRun } from '@/kernel/creation/create-tab/use-create-run';
import { UgcGuidelinesSheet } from '@/kernel/creation/publish/guidelines-sheet';
import { createStartKindOf } from '@/kernel/creation/split/start-kind';
import { MODERATION_TEXTS } from '@/kernel/i18n/english/moderation';
import { VOICE_TEXTS } from '@/kernel/i18n/english/voice';
import { useTexts } from '@/kernel/i18n/use-texts';
import { dismissKeyboard } from '@/kernel/keyboard/keyboard';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { InputClearButton } from '@/kernel/ui/controls/input-clear-button';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppCard } from '@/kernel/ui/layout/app-card';
import { Heading } from '@/kernel/ui/layout/heading';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { openVoiceSheet } from '@/kernel/voice/voice-state';
import { ComposerField } from './composer-field';
import { type ComposerParams, CreateComposerParams } from './composer-params';
import { GenerateButton } from './generate-button';
import { useCreationLane } from './use-creation-lane';

interface CreateComposerProps {
  category: CreateCategoryEntry;
  value: string;
  onChangeText: (text: string) => void;
  onClear: () => void;
  run: CreateRun;
  focusNonce: number;
}

/** Where works begin: a text, written or spoken, and off it goes. */
export function CreateComposer({
  category,
  value,
  onChangeText,
  onClear,
  run,
  focusNonce,
}: CreateComposerProps) {
  const { accent, placeholder } = category;
  // The id of a category is not always the name of its kind: 'coding' becomes 'code' and 'notes'
  // becomes 'analysis'.
  const { params, lane, setParams } = useComposerParams(createStartKindOf(category.id));
  // The first model of the lane is the one asked for. Without a lane, or with no models in it,
  // this is undefined and the request still goes out.
  const modelId = lane?.models[0]?.id;

  // Takes the text as an argument instead of reading value, because speech can send words that
  // this render has not seen yet. When a run is under way, the text is not used.
  function send(text: string) {
    dismissKeyboard();
    if (run.isRunning) run.stop();
    else run.request(text, { ...params, modelId });
  }

  // A field with nothing but blanks counts as empty: it is trimmed to '', which becomes undefined.
  function speak() {
    openVoiceSheet({
      initialText: value.trim() || undefined,
      placeholder,
      onApply: onChangeText,
      // The parent gets the spoken words first, so that the field can show what was sent. In this
      // closure value still holds the old text, so the new one is passed on directly.
      onSend(text) {
        onChangeText(text);
        send(text);
      },
    });
  }

  return (
    <AppCard style={styles.card}>
      <View style={[styles.edge, { backgroundColor: accent }]} />
      <View style={styles.head}>
        <Heading>
          <AppText size="heading" numberOfLines={1} style={styles.bold}>
            {category.cardTitle}
          </AppText>
        </Heading>
        <AppText size="caption" tone="muted" numberOfLines={1}>
          {category.cardHint}
        </AppText>
      </View>
      <View style={styles.tools}>
        <View style={styles.refine}>
          <RefineSwitch />
        </View>
        {value !== '' && <InputClearButton size="icon" onClear={onClear} />}
        <VoiceButton accent={accent} onPress={speak} />
      </View>
      <ComposerField
        focusNonce={focusNonce}
        value={value}
        onChangeText={onChangeText}
        placeholder={placeholder}
        accent={accent}
      />
      {lane && (
        <CreateComposerParams lane={lane} value={params} onChange={setParams} accent={accent} />
      )}
      <GenerateButton
        label={category.submitLabel}
        accent={accent}
        isRunning={run.isRunning}
        disabled={value.trim() === ''}
        onPress={() => send(value)}
      />
      <Guidelines />
    </AppCard>
  );
}

/** The shape and style that the user has picked. They are reset when another kind of work is chosen. */
function useComposerParams(kind: CreationKind) {
  // The kind is kept beside the picks, so a change of kind needs no effect to clear them: picks of
  // another kind just don't count. A shape picked for 'visual' gives {} under 'music', and shows
  // again on going back, unless something was picked for 'music' meanwhile.
  const [picked, setPicked] = useState<{ kind: CreationKind; params: ComposerParams }>();
  return {
    lane: useCreationLane(kind),
    params: picked?.kind === kind ? picked.params : {},
    // Replaces the whole set; there is room for the picks of one kind only.
    setParams: (params: ComposerParams) => setPicked({ kind, params }),
  };
}

function VoiceButton({ accent, onPress }: { accent: string; onPress: () => void }) {
  const { title } = useTexts(VOICE_TEXTS).voice;
  const ink = tagInk(accent, useIsDark());
  return (
    <Touchable
      label={title}
      onPress={onPress}
      style={[
        styles.voice,
        { borderColor: colorAlpha(accent, 0.35), backgroundColor: colorAlpha(accent, 0.12) },
      ]}
    >
      <AppIcon name="mic" size={12} color={ink} />
      <AppText size="caption" selectable={false} style={[styles.bold, { color: ink }]}>
        {title}
      </AppText>
    </Touchable>
  );
}

function Guidelines() {
  const { guidelineFootnote } = useTexts(MODERATION_TEXTS);
  // Kept down here, so that opening the sheet does not draw the whole composer again.
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Touchable label={guidelineFootnote} onPress={() => setOpen(true)}>
        <AppText tone="muted" selectable={false} style={styles.footnote}>
          {guidelineFootnote}
        </AppText>
      </Touchable>
      <UgcGuidelinesSheet visible={isOpen} onClose={() => setOpen(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 6,
    // More space, since another section follows.
    marginBottom: space.xs,
    paddingVertical: space.md,
    overflow: 'hidden',
  },
  edge: { position: 'absolute', top: 0, start: 0, end: 0, height: 3 },
  head: { gap: 2 },
  refine: { flex: 1, minWidth: 0 },
  tools: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    minHeight: 28,
  },
  bold: { fontWeight: '700' },
  voice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    minHeight: 28,
    paddingHorizontal: space.md,
    borderWidth: 1,
    borderRadius: radius.pill,
  },
  footnote: { fontSize: 11, textAlign: 'center' },
});

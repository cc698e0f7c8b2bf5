/*
 * Draws the row of buttons below a note's text: voice, photo and save. The callbacks belong to the
 * owner, and each is wrapped so that the keyboard is dismissed before it runs. The photo button
 * depends on whether its callback is given, and saving stays disabled until the owner says that
 * there is something to save.
 */
import { StyleSheet, View } from 'react-native';
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { useTexts } from '@/kernel/i18n/use-texts';
import { dismissKeyboard } from '@/kernel/keyboard/keyboard';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

export interface CaptureToolsProps {
  onVoice: () => void;
  /**
   * Leave it out to hide the camera button, as the sheet does while a note is being edited.
   */
  onPhoto?: () => void;
  onSave: () => void;
  /** There is something to save. */
  ready: boolean;
}

/** What stands below the text of a note that is being written. */
export function TodayCaptureTools({ onVoice, onPhoto, onSave, ready }: CaptureToolsProps) {
  const { today } = useTexts(TODAY_TEXTS);
  const colors = useColors();
  // Turns a callback into a press handler. `run` follows in the same turn, without waiting for the
  // keyboard to be gone. It is called unchecked, which is why onPhoto is wrapped only after the
  // test that it exists.
  const act = (run: () => void) => () => {
    dismissKeyboard();
    run();
  };
  return (
    <View style={styles.row}>
      <Tool icon="mic" label={today.notesVoice} onPress={act(onVoice)} />
      {onPhoto && <Tool icon="camera" label={today.notesPhoto} onPress={act(onPhoto)} />}
      <Touchable
        label={today.notesSave}
        disabled={!ready}
        feedback="press"
        onPress={act(onSave)}
        style={[
          styles.pill,
          styles.save,
          { backgroundColor: ready ? colors.accentSoft : colorAlpha(colors.textMuted, 0.14) },
        ]}
      >
        <AppText
          numberOfLines={1}
          selectable={false}
          style={[styles.saveWords, { color: ready ? '#fff' : colors.textMuted }]}
        >
          {today.notesSave}
        </AppText>
      </Touchable>
    </View>
  );
}

interface ToolProps {
  icon: AppIconName;
  label: string;
  onPress: () => void;
}

/**
 * The one label is both the visible text and the Touchable's label, so a text that is cut to one
 * line is still passed on in full.
 */
function Tool({ icon, label, onPress }: ToolProps) {
  const { text, textMuted } = useColors();
  return (
    <Touchable
      label={label}
      onPress={onPress}
      style={[styles.pill, { backgroundColor: colorAlpha(textMuted, 0.1) }]}
    >
      <AppIcon name={icon} size={13} color={textMuted} />
      <AppText
        size="caption"
        numberOfLines={1}
        selectable={false}
        style={[styles.words, { color: text }]}
      >
        {label}
      </AppText>
    </Touchable>
  );
}

/**
 * `save` overrides parts of `pill` and so has to come after it in the style array. It keeps its
 * width where the tools may shrink, and the auto margin pushes it to the end of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.sm },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    flexShrink: 1,
    gap: 6,
    minHeight: 38,
    paddingHorizontal: space.md,
    borderRadius: radius.pill,
  },
  save: { flexShrink: 0, marginStart: 'auto', paddingHorizontal: space.lg },
  words: { flexShrink: 1, fontWeight: '600', userSelect: 'none' },
  saveWords: { fontWeight: '700', userSelect: 'none' },
});

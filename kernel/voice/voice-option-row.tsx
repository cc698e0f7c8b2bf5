/*
 * Draws a switch with a check box, and a hint beside it. It keeps no state: a press hands the
 * opposite value to the parent, and the box changes only when that value comes back as a prop.
 */
import { StyleSheet, View } from 'react-native';
import { VOICE_TEXTS } from '@/kernel/i18n/english/voice';
import { useTexts } from '@/kernel/i18n/use-texts';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

interface VoiceOptionRowProps {
  attachAudio: boolean;
  /**
   * Gets the value that is wanted next, not the present one: with attachAudio true, a press calls
   * it with false.
   */
  onToggle: (attachAudio: boolean) => void;
}

/** Whether the recording goes with the text. */
export function VoiceOptionRow({ attachAudio, onToggle }: VoiceOptionRowProps) {
  const { voice } = useTexts(VOICE_TEXTS);
  const { accentSoft, border } = useColors();
  // The label is given twice, to the control itself and as visible text. Border, box and tick all
  // follow attachAudio, so they can't disagree. The box keeps its size when the tick is gone, so
  // the label doesn't move.
  return (
    <View style={styles.row}>
      <Touchable
        label={voice.attachAudio}
        role="switch"
        selected={attachAudio}
        onPress={() => onToggle(!attachAudio)}
        repeats
        style={[styles.pill, { borderColor: attachAudio ? accentSoft : border }]}
      >
        <View
          style={[
            styles.check,
            { borderColor: attachAudio ? accentSoft : border },
            attachAudio && { backgroundColor: accentSoft },
          ]}
        >
          {attachAudio && <AppIcon name="check" color="#FFFFFF" size={11} />}
        </View>
        <AppText size="caption" selectable={false} style={styles.label}>
          {voice.attachAudio}
        </AppText>
      </Touchable>
      <AppText size="caption" tone="muted" style={styles.hint}>
        {voice.attachAudioHint}
      </AppText>
    </View>
  );
}

/**
 * The pill takes at most 60% of the row, and the hint gets the rest. Its zero minimum width lets a
 * long hint wrap inside that rest.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    maxWidth: '60%',
    minHeight: 36,
    paddingHorizontal: space.md,
    borderWidth: 1,
    borderRadius: radius.pill,
  },
  check: {
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRadius: 5,
  },
  label: { flexShrink: 1, fontWeight: '600' },
  hint: { flex: 1, minWidth: 0 },
});

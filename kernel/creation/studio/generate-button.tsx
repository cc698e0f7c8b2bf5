/*
 * Draws the one button that sends a request and, during a run, stops it. It only chooses words and
 * look; the parent decides in onPress what a press does. The words follow two signals: the run,
 * told by the parent, and the refining phase, read from a hook.
 */
import { StyleSheet } from 'react-native';
import { useRefinePhase } from '@/kernel/assistant/prompts/use-refine-phase';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { useTexts } from '@/kernel/i18n/use-texts';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { BESIDE_FLOATING } from '@/kernel/ui/layout/use-scroller';
import { AppText } from '@/kernel/ui/text/app-text';
import { radius, space } from '@/kernel/ui/theme/tokens';

interface GenerateButtonProps {
  label: string;
  accent: string;
  /** While a run is under way, the button stops it. */
  isRunning: boolean;
  disabled: boolean;
  onPress: () => void;
}

export function GenerateButton({
  label,
  accent,
  isRunning,
  disabled,
  onPress,
}: GenerateButtonProps) {
  const { common, refine } = useTexts();
  const { create } = useTexts(CREATION_TEXTS);
  const isRefining = useRefinePhase();
  // An empty field must not keep a run from being stopped: with disabled and isRunning both true,
  // the button still works.
  const isOff = disabled && !isRunning;
  // Refining counts only within a run. Idle gives the label; a run gives refine.working during the
  // refining phase and create.submitting otherwise.
  const words = isRunning ? (isRefining ? refine.working : create.submitting) : label;
  // The cross that stands for stopping has no words, so the label adds them for a screen reader.
  return (
    <Touchable
      label={isRunning ? `${words} ${common.stop}` : words}
      disabled={isOff}
      feedback="send"
      onPress={onPress}
      // Dark enough for its white label.
      style={[styles.button, { backgroundColor: tagInk(accent, false) }, isOff && styles.off]}
    >
      <AppText selectable={false} style={styles.label}>
        {words}
      </AppText>
      {isRunning && <AppIcon name="close" size={13} color="#fff" />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    gap: space.sm,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 46,
    // Leaves room for the assistant's round button. The card's own padding is subtracted.
    marginHorizontal: BESIDE_FLOATING.marginHorizontal - space.lg,
    paddingHorizontal: space.md,
    paddingVertical: space.md,
    borderRadius: radius.md,
  },
  label: {
    flexShrink: 1,
    color: '#fff',
    fontWeight: '700',
    textAlign: 'center',
    userSelect: 'none',
  },
  off: { opacity: 0.45 },
});

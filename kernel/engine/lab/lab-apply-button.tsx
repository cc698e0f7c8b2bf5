/*
 * Draws the button that hands the plan over. It can be pressed at any time: with a plan it calls
 * onPress, and without one it shows a warning toast, so the look changes with ready but the button
 * is never disabled.
 */
import { StyleSheet } from 'react-native';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { useTexts } from '@/kernel/i18n/use-texts';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { accentInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { showToast } from '@/kernel/ui/toast/show-toast';

interface LabApplyButtonProps {
  /** There is a plan to hand over. Without one, a press says what is missing. */
  ready: boolean;
  /**
   * Called only while ready is true, so the caller gets no press without a plan.
   */
  onPress: () => void;
}

export function LabApplyButton({ ready, onPress }: LabApplyButtonProps) {
  const { labApply, labEmptyToast } = useTexts(HOME_TEXTS);
  const colors = useColors();
  // Worked out even when ready is true, because the hook inside must run on each render.
  const quietInk = accentInk(colors, useIsDark());
  // Pale, yet readable: unlike a button that is switched off it answers.
  const ink = ready ? '#fff' : quietInk;
  // Without a plan the accent is reduced to an alpha of 0.08, which is why the ink cannot stay
  // white there.
  const backgroundColor = ready ? colors.accentSoft : colorAlpha(colors.accent, 0.08);
  return (
    <Touchable
      label={labApply}
      onPress={ready ? onPress : () => showToast(labEmptyToast, { type: 'warning' })}
      style={[styles.button, { backgroundColor }]}
    >
      <AppIcon name="rocket" size={16} color={ink} />
      <AppText
        selectable={false}
        maxFontSizeMultiplier={1.5}
        style={[styles.label, { color: ink }]}
      >
        {labApply}
      </AppText>
    </Touchable>
  );
}

/**
 * The height is a minimum, so the button can grow when the label wraps or is enlarged, which is
 * allowed up to 1.5 times.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.sm,
    minHeight: 48,
    paddingHorizontal: space.lg,
    paddingVertical: space.md,
    borderRadius: radius.md,
  },
  label: { flexShrink: 1, fontWeight: '600', textAlign: 'center' },
});

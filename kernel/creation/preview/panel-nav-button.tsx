/*
 * Draws a pill-shaped button with a label and a chevron, tinted with the theme's accent. Its owner
 * decides when it is disabled and what a press does.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

interface PanelNavButtonProps {
  label: string;
  icon: 'chevronLeft' | 'chevronRight';
  disabled: boolean;
  onPress: () => void;
}

/** The chevron stands on the side to which it points. */
export function PanelNavButton({ label, icon, disabled, onPress }: PanelNavButtonProps) {
  const { accent } = useColors();
  // Built once and placed below by its direction: before the label for `chevronLeft`, after it for
  // `chevronRight`.
  const chevron = <AppIcon name={icon} weight="line" size={12} color={accent} />;
  // Two fades add up when it is disabled: the border's alpha drops to 0.2, and `off` draws the
  // whole button at 0.4, which leaves the border at about 0.08.
  return (
    <Touchable
      label={label}
      disabled={disabled}
      onPress={onPress}
      repeats
      style={[
        styles.button,
        { borderColor: colorAlpha(accent, disabled ? 0.2 : 0.5) },
        disabled && styles.off,
      ]}
    >
      {icon === 'chevronLeft' && chevron}
      <AppText size="caption" selectable={false} style={styles.label}>
        {label}
      </AppText>
      {icon === 'chevronRight' && chevron}
    </Touchable>
  );
}

/**
 * `flex: 1` lets buttons in the same row share its width evenly. The label may shrink, so a long
 * one leaves room for the chevron.
 */
const styles = StyleSheet.create({
  button: {
    flex: 1,
    minWidth: 0,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xs,
    padding: space.sm,
    borderWidth: 1,
    borderRadius: radius.pill,
  },
  off: { opacity: 0.4 },
  label: { flexShrink: 1, textAlign: 'center' },
});

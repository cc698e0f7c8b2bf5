import { StyleSheet } from 'react-native';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { accentInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

/** "pill" stands on its own, "inline" among the small links below a checkout. */
export type StoreActionVariant = 'pill' | 'inline';

interface StoreActionProps {
  label: string;
  /** What a screen reader says, where the label alone does not tell the state. */
  reading?: string;
  variant?: StoreActionVariant;
  /** It leads to the store itself. */
  leaves?: boolean;
  busy?: boolean;
  disabled?: boolean;
  onPress: () => void;
}

/** What people do with the phone's store besides buying. */
export function StoreAction({
  label,
  reading = label,
  variant = 'pill',
  leaves = false,
  busy = false,
  disabled = false,
  onPress,
}: StoreActionProps) {
  const colors = useColors();
  const accent = accentInk(colors, useIsDark());
  const isPill = variant === 'pill';
  const ink = disabled && isPill ? colors.textMuted : accent;
  return (
    <Touchable
      role={leaves ? 'link' : 'button'}
      label={reading}
      busy={busy}
      disabled={disabled}
      onPress={onPress}
      style={[
        isPill && [styles.pill, { borderColor: colorAlpha(ink, 0.4) }],
        disabled && !isPill && styles.dimmed,
      ]}
    >
      <AppText size="caption" selectable={false} style={[styles.label, { color: ink }]}>
        {label}
      </AppText>
      {leaves && isPill ? <AppIcon name="external" size={12} color={colorAlpha(ink, 0.8)} /> : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    minHeight: 34,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xs,
    paddingHorizontal: space.lg,
    borderWidth: 1,
    borderRadius: radius.pill,
  },
  dimmed: { opacity: 0.5 },
  label: { fontWeight: '700' },
});

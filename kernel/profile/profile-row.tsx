import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { IconDisc } from '@/kernel/ui/icons/icon-disc';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { RowWords } from '@/kernel/ui/rows/row-words';
import { AppText } from '@/kernel/ui/text/app-text';
import { cardLook } from '@/kernel/ui/theme/card-look';
import { accentInk, DANGER_FILL, dangerInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

export interface ProfileRowProps {
  icon: AppIconName;
  label: string;
  hint?: string | null;
  /** Stands at the end, in a grey word or two. */
  value?: string | null;
  /** A number that waits to be looked at. */
  badge?: string | null;
  /** What a screen reader says in place of the number. */
  badgeReading?: string;
  /** It takes something away, and leads nowhere. */
  danger?: boolean;
  busy?: boolean;
  disabled?: boolean;
  onPress: () => void;
}

/** One way on from the profile. */
export function ProfileRow({
  icon,
  label,
  hint,
  value,
  badge,
  badgeReading = badge ?? undefined,
  danger = false,
  busy = false,
  disabled = false,
  onPress,
}: ProfileRowProps) {
  const colors = useColors();
  const isDark = useIsDark();
  const tint = danger ? dangerInk(colors, isDark) : accentInk(colors, isDark);
  return (
    <Touchable
      label={[label, hint, value, badge && badgeReading].filter(Boolean).join(', ')}
      worded
      busy={busy}
      disabled={disabled}
      onPress={onPress}
      style={[styles.row, cardLook(colors, isDark), (disabled || busy) && styles.off]}
    >
      <IconDisc icon={icon} tint={tint} side={32} />
      <RowWords label={label} hint={hint} ink={danger ? tint : undefined} />
      {value ? (
        <AppText
          size="caption"
          tone="muted"
          selectable={false}
          numberOfLines={1}
          style={styles.value}
        >
          {value}
        </AppText>
      ) : null}
      {badge ? (
        <View accessibilityRole="image" accessibilityLabel={badgeReading} style={styles.badge}>
          <AppText selectable={false} style={styles.count}>
            {badge}
          </AppText>
        </View>
      ) : null}
      {!danger && <AppIcon name="chevronRight" weight="line" size={12} color={colors.textMuted} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    paddingHorizontal: space.md,
    paddingVertical: space.sm,
    borderRadius: radius.md,
  },
  off: { opacity: 0.5 },
  value: { flexShrink: 0, maxWidth: 120 },
  badge: {
    minWidth: 20,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: radius.pill,
    alignItems: 'center',
    backgroundColor: DANGER_FILL,
  },
  count: { color: '#FFFFFF', fontSize: 11, fontWeight: '800' },
});

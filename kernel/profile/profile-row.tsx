/*
 * Draws one pressable row with an icon disc, a label, an optional badge and a chevron. The props
 * that aren't taken out here pass unchanged to PressRow, which handles the label, the press and
 * the busy and disabled states. A dangerous row differs in three ways: its disc takes the danger
 * ink, its ink prop is set as well, and it has no chevron.
 */
import { StyleSheet, View } from 'react-native';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { IconDisc } from '@/kernel/ui/icons/icon-disc';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { PressRow, type PressRowProps } from '@/kernel/ui/rows/press-row';
import { AppText } from '@/kernel/ui/text/app-text';
import { cardLook } from '@/kernel/ui/theme/card-look';
import { accentInk, DANGER_FILL, dangerInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

/**
 * The props picked here keep the types PressRow gives them, so a change there reaches the callers
 * of this row too.
 */
export interface ProfileRowProps
  extends Pick<PressRowProps, 'label' | 'hint' | 'value' | 'busy' | 'disabled'> {
  icon: AppIconName;
  /** A number that waits to be looked at. */
  badge?: string | null;
  /** What a screen reader says in place of the number. */
  badgeReading?: string;
  /** It takes something away, and leads nowhere. */
  danger?: boolean;
  onPress: () => void;
}

/** One way on from the profile. */
export function ProfileRow({
  icon,
  badge,
  badgeReading = badge ?? undefined,
  danger = false,
  ...row
}: ProfileRowProps) {
  const colors = useColors();
  const isDark = useIsDark();
  // The disc is tinted in either case, but PressRow gets an ink only for danger; other rows keep
  // its own default.
  const tint = danger ? dangerInk(colors, isDark) : accentInk(colors, isDark);
  // A badge that is null, missing or empty draws nothing. Without a badgeReading the badge text
  // itself is read out.
  return (
    <PressRow
      {...row}
      ink={danger ? tint : undefined}
      before={<IconDisc icon={icon} tint={tint} side={32} />}
      style={[styles.row, cardLook(colors, isDark), row.busy && styles.busy]}
    >
      {badge ? (
        <View accessibilityRole="image" accessibilityLabel={badgeReading} style={styles.badge}>
          <AppText selectable={false} style={styles.count}>
            {badge}
          </AppText>
        </View>
      ) : null}
      {!danger && <AppIcon name="chevronRight" weight="line" size={12} color={colors.textMuted} />}
    </PressRow>
  );
}

/**
 * A single digit still gets a pill 20 wide; longer numbers widen it, with 6 of padding on either
 * side.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: space.md, paddingVertical: space.sm, borderRadius: radius.md },
  busy: { opacity: 0.5 },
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

/*
 * Draws one day of the calendar from a cell that buildMonthMatrix has worked out: the number, a
 * tint and border for a marked day, and a tick or a dot below. Checked and today can both hold for
 * one day, so each colour has to settle which of them wins. To a screen reader the cell is a
 * single element whose label says in words what the colours show.
 */
import { StyleSheet, View } from 'react-native';
import { CHECKIN_STORE_TEXTS } from '@/kernel/i18n/english/checkin-store';
import { useTexts } from '@/kernel/i18n/use-texts';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { accentInk } from '@/kernel/ui/theme/ink';
import { mint } from '@/kernel/ui/theme/palette';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius } from '@/kernel/ui/theme/tokens';
import type { CalendarDayCell } from './month-matrix';

export function DayCellView({ cell }: { cell: CalendarDayCell }) {
  const { dayNumber, isCurrentMonth, isToday, isChecked } = cell;
  const { checkedSuccess, todayBadge } = useTexts(CHECKIN_STORE_TEXTS).checkin;
  const colors = useColors();
  const isDark = useIsDark();
  const marked = isChecked ? tagInk(mint, isDark) : accentInk(colors, isDark);
  const isMarked = isChecked || isToday;
  // Checked wins the ground and today wins the border, so a checked today is mint with an accent
  // border. For an unmarked day this is false, which a style list skips, and the transparent
  // border of styles.day keeps the cell the same size.
  const look = isMarked && {
    backgroundColor: colorAlpha(isChecked ? mint : colors.accent, 0.12),
    borderColor: isToday ? colors.accent : colorAlpha(mint, 0.3),
  };
  // A day of a neighbouring month keeps the muted ink even when checked, though it still gets the
  // tint and the tick.
  const ink = !isCurrentMonth ? colors.textMuted : isMarked ? marked : colors.text;
  // The false entries are filtered out before joining. The number itself stays, as days count from
  // 1.
  const reading = [dayNumber, isToday && todayBadge, isChecked && checkedSuccess];
  return (
    <View
      style={[styles.day, look]}
      accessible
      accessibilityRole="text"
      accessibilityLabel={reading.filter(Boolean).join(', ')}
    >
      <AppText
        selectable={false}
        maxFontSizeMultiplier={1.5}
        style={[styles.number, { color: ink }, !isCurrentMonth && styles.other]}
      >
        {dayNumber}
      </AppText>
      {isChecked && <AppIcon name="check" size={9} color={marked} />}
      {isToday && !isChecked && <View style={[styles.dot, { backgroundColor: marked }]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  day: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: radius.sm,
  },
  number: { fontSize: 13, fontWeight: '600' },
  other: { fontWeight: '400' },
  dot: { width: 5, height: 5, borderRadius: radius.pill },
});

/*
 * Draws a card with three figures side by side, parted by thin rules: the streak, the checked days
 * of the month on display and the total of rewards. The caller hands in plain numbers, tell turns
 * each into text, and Figure lays out what it is given. While the numbers are not known a dash
 * stands for each, so that nobody takes a placeholder zero for a real one.
 */
import { StyleSheet, View } from 'react-native';
import { CHECKIN_STORE_TEXTS } from '@/kernel/i18n/english/checkin-store';
import { groupCount } from '@/kernel/i18n/group-amount';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { AppCard } from '@/kernel/ui/layout/app-card';
import { AppText } from '@/kernel/ui/text/app-text';
import { accentInk } from '@/kernel/ui/theme/ink';
import { amber, mint } from '@/kernel/ui/theme/palette';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';
import { useTaskPricing } from '@/kernel/wallet/use-task-pricing';

interface CheckinFiguresProps {
  /** The server, or the device, has told of them. */
  isKnown: boolean;
  streak: number;
  /** Of the month on display. */
  daysInMonth: number;
  /**
   * Over the whole record, so it does not follow the month on display.
   */
  totalRewards: number;
}

export function CheckinFigures({
  isKnown,
  streak,
  daysInMonth,
  totalRewards,
}: CheckinFiguresProps) {
  const { streakDaysLabel, totalDaysLabel } = useTexts(CHECKIN_STORE_TEXTS).checkin;
  // The third label is the name of the credit unit in the user's language, which comes from the
  // pricing and not from the check-in texts.
  const unit = useTaskPricing().getCreditUnitName(useLocale());
  const colors = useColors();
  const isDark = useIsDark();
  // isKnown decides, not the number: while it is false a streak of 5 shows as a dash too, and once
  // it is true a 0 is formatted like any other count.
  const tell = (count: number) => (isKnown ? groupCount(count) : '—');
  // The rule has a width but no height of its own, so it relies on the card's row to stretch it.
  const rule = [styles.rule, { backgroundColor: colors.border }];
  return (
    <AppCard style={styles.card}>
      <Figure
        icon="spark"
        color={tagInk(amber, isDark)}
        count={tell(streak)}
        label={streakDaysLabel}
      />
      <View style={rule} />
      <Figure
        icon="calendar"
        color={accentInk(colors, isDark)}
        count={tell(daysInMonth)}
        label={totalDaysLabel}
      />
      <View style={rule} />
      <Figure icon="bolt" color={tagInk(mint, isDark)} count={tell(totalRewards)} label={unit} />
    </AppCard>
  );
}

interface FigureProps {
  icon: AppIconName;
  color: string;
  /**
   * Text and not a number, since it may be the dash.
   */
  count: string;
  label: string;
}

function Figure({ icon, color, count, label }: FigureProps) {
  return (
    <View style={styles.figure}>
      <View style={styles.count}>
        <AppIcon name={icon} size={14} color={color} />
        <AppText size="heading">{count}</AppText>
      </View>
      <AppText size="caption" tone="muted" style={styles.label}>
        {label}
      </AppText>
    </View>
  );
}

/**
 * flex 1 with minWidth 0 keeps the three figures equally wide, so a long label wraps within its
 * own share.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', paddingHorizontal: space.sm, paddingVertical: space.md },
  rule: { width: 1 },
  figure: { flex: 1, minWidth: 0, alignItems: 'center', gap: 2, paddingHorizontal: space.xs },
  count: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  label: { textAlign: 'center' },
});

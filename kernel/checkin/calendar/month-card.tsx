/*
 * Shows one month: its name between two arrows and the grid of days below. It holds no state, so
 * an arrow only reports -1 or 1 through onStep, and the caller answers with a new year and month.
 * No limit is set here on how far one can step.
 */
import { StyleSheet, View } from 'react-native';
import type { DateKey } from '@/kernel/bff/checkin/daily-checkin';
import { CHECKIN_STORE_TEXTS } from '@/kernel/i18n/english/checkin-store';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppIconButton } from '@/kernel/ui/buttons/app-icon-button';
import { AppCard } from '@/kernel/ui/layout/app-card';
import { Heading } from '@/kernel/ui/layout/heading';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';
import { CheckinCalendarGrid } from './month-grid';

interface MonthCardProps {
  year: number;
  /**
   * From 1 to 12, unlike the months of Date: the sheet adds the 1 and buildMonthMatrix takes it
   * off again.
   */
  month: number;
  /**
   * Not cut down to this month, since the grid also marks days of the neighbouring months.
   */
  checkedDates: readonly DateKey[];
  /** By how many months, back or forward. */
  onStep: (months: -1 | 1) => void;
}

export function MonthCard({ year, month, checkedDates, onStep }: MonthCardProps) {
  const { prevMonth, nextMonth, monthFormat } = useTexts(CHECKIN_STORE_TEXTS).checkin;
  return (
    <AppCard style={styles.card}>
      <View style={styles.head}>
        <AppIconButton
          name="chevronLeft"
          accessibilityLabel={prevMonth}
          onPress={() => onStep(-1)}
        />
        <Heading style={styles.month}>
          <AppText style={styles.title}>{monthFormat(year, month)}</AppText>
        </Heading>
        <AppIconButton
          name="chevronRight"
          accessibilityLabel={nextMonth}
          onPress={() => onStep(1)}
        />
      </View>
      <CheckinCalendarGrid year={year} month={month} checkedDates={checkedDates} />
    </AppCard>
  );
}

/**
 * The month takes all the width between the arrows, so they stay in place however long its name
 * is.
 */
const styles = StyleSheet.create({
  card: { gap: space.sm, padding: space.md },
  head: { flexDirection: 'row', alignItems: 'center' },
  month: { flex: 1 },
  title: { fontWeight: '700', textAlign: 'center' },
});

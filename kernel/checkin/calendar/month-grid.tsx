/*
 * Lays a month out in a single wrapping row: the weekday names first, then 35 or 42 day cells.
 * Each item is a seventh of the width, so the wrap alone makes the weeks. Names and cells
 * therefore both have to start on Sunday, and there have to be exactly seven names.
 */
import { StyleSheet, View } from 'react-native';
import type { DateKey } from '@/kernel/bff/checkin/daily-checkin';
import { getTodayDateString } from '@/kernel/checkin/date-keys';
import { CHECKIN_STORE_TEXTS } from '@/kernel/i18n/english/checkin-store';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppText } from '@/kernel/ui/text/app-text';
import { dateOfDayStamp, useDayStamp } from '@/kernel/ui/time/day-signal';
import { DayCellView } from './day-cell';
import { buildMonthMatrix } from './month-matrix';

interface CheckinCalendarGridProps {
  year: number;
  month: number;
  checkedDates: readonly DateKey[];
}

/** A month in weeks, from Sunday on. */
export function CheckinCalendarGrid({ year, month, checkedDates }: CheckinCalendarGridProps) {
  const { weekDays } = useTexts(CHECKIN_STORE_TEXTS).checkin;
  // Made into the same kind of date key as the cells carry, because the matrix finds today by
  // comparing the two.
  const today = getTodayDateString(dateOfDayStamp(useDayStamp()));
  // February 2026 starts on a Sunday and has 28 days, yet fills 35 cells, the last week being all
  // March. August 2026 starts on a Saturday, and 6 + 31 = 37 needs 42.
  const cells = buildMonthMatrix(year, month, new Set(checkedDates), today);
  return (
    <View style={styles.grid}>
      {weekDays.map((name, day) => (
        <View key={WEEK[day]} style={styles.column}>
          <AppText
            size="caption"
            tone="muted"
            numberOfLines={1}
            maxFontSizeMultiplier={1.3}
            style={styles.name}
          >
            {name}
          </AppText>
        </View>
      ))}
      {cells.map((cell) => (
        <View key={cell.dateStr} style={[styles.column, styles.day]}>
          <DayCellView cell={cell} />
        </View>
      ))}
    </View>
  );
}

/** In some languages two days have the same short name. */
const WEEK = ['sun', 'mon', 'tue', 'wed', 'thu', 'fri', 'sat'];

/**
 * A day is square until it reaches a height of 48. On wider screens it grows only in width.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  column: { width: `${100 / 7}%` },
  name: { textAlign: 'center', marginBottom: 2 },
  day: { aspectRatio: 1, maxHeight: 48, padding: 2 },
});

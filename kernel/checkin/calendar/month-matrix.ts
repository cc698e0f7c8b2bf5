import type { DateKey } from '@/kernel/bff/checkin/daily-checkin';
import { getDaysInMonth, getFirstDayOfWeek, getTodayDateString } from '@/kernel/checkin/date-keys';

export interface CalendarDayCell {
  dateStr: DateKey;
  dayNumber: number;
  /** False for the days of the neighbouring months that fill the first and the last week. */
  isCurrentMonth: boolean;
  isToday: boolean;
  isChecked: boolean;
}

const FIVE_WEEKS = 35;
const SIX_WEEKS = 42;

/** The days of a month in whole weeks from Sunday on. */
export function buildMonthMatrix(
  year: number,
  month: number,
  checked: ReadonlySet<DateKey>,
  today: DateKey,
): CalendarDayCell[] {
  const lead = getFirstDayOfWeek(year, month);
  const size = lead + getDaysInMonth(year, month) > FIVE_WEEKS ? SIX_WEEKS : FIVE_WEEKS;
  return Array.from({ length: size }, (_, index) => {
    const day = new Date(year, month - 1, 1 - lead + index);
    const dateStr = getTodayDateString(day);
    return {
      dateStr,
      dayNumber: day.getDate(),
      isCurrentMonth: day.getMonth() === month - 1,
      isToday: dateStr === today,
      isChecked: checked.has(dateStr),
    };
  });
}

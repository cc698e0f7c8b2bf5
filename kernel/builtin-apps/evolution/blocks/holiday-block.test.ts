/*
 * Turns the script's text into a real function and checks its day counts without a page.
 */
import { DAYS_UNTIL_SCRIPT } from './holiday-block';
import { FIXED_HOLIDAYS, MOON_HOLIDAYS } from './holiday-dates';

const daysUntil = new Function('BLOCK', `${DAYS_UNTIL_SCRIPT} return daysUntil;`)({
  fixed: FIXED_HOLIDAYS,
  moon: MOON_HOLIDAYS,
});

// Months count from 0, so 8 is September. On the holiday itself the next one is counted; after the
// last listed date the result is null.
test.each([
  ['national', new Date(2026, 8, 30, 23), 1],
  ['national', new Date(2026, 9, 1, 9), 365],
  ['new_year', new Date(2027, 0, 1, 0, 1), 365],
  ['spring', new Date(2026, 11, 23, 8), 45],
  ['spring', new Date(2027, 1, 6), 354],
  ['mid_autumn', new Date(2027, 8, 14, 12), 1],
  ['mid_autumn', new Date(2040, 10, 1), null],
])('%s, seen from %s, is %p days away', (name, now, days) => {
  expect(daysUntil(name, now)).toBe(days);
});

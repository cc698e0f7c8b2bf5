/*
 * Pays a reward once per calendar day and counts the days in a row. The histories are kept in
 * memory by account id; the status route only reads them, while a check-in replaces the account's
 * history and then credits its purse with the same sum.
 */
import { Hono } from 'hono';
import type { Account } from '../accounts.ts';
import { asUser, found } from '../http.ts';
import type { Platform } from '../platform.ts';

const REWARD = 10;
/** For whoever had checked in the day before. */
const STREAK_BONUS = 5;

/** The daily check-in. One demo account has begun yesterday. Days are those of this computer. */
export function checkin(platform: Platform): Hono {
  const service = new Hono();
  // The date is worked out once, when the service is made, so this streak can be continued only on
  // that same day.
  const histories = new Map([['u-ana', { dates: [dayAt(-1)], streak: 1, total: REWARD }]]);
  // An account without a history gets an empty one, which isn't stored until it checks in.
  const historyOf = ({ id }: Account) => histories.get(id) ?? { dates: [], streak: 0, total: 0 };

  service.get(
    '/api/v1/mobile/checkin/status',
    asUser(platform, (account, context) => found(context, describe(historyOf(account)))),
  );

  service.post(
    '/api/v1/mobile/checkin',
    asUser(platform, (account, context) => {
      const before = historyOf(account);
      const last = before.dates.at(-1);
      // Dates are added in order, so the last one is enough to tell. Returning here, before the
      // history and the purse are touched, keeps a second call on the same day from paying again.
      if (last === dayAt(0)) {
        return found(context, { already_checked: true, streak: before.streak });
      }
      // With a streak of 1 and a total of 10 from yesterday, today gives a streak of 2, a bonus of
      // 5 and a total of 25. After a gap the streak starts at 1 without a bonus, but the total
      // stays.
      const goesOn = last === dayAt(-1);
      const bonus = goesOn ? STREAK_BONUS : 0;
      const after = {
        dates: [...before.dates, dayAt(0)],
        streak: goesOn ? before.streak + 1 : 1,
        total: before.total + REWARD + bonus,
      };
      histories.set(account.id, after);
      platform.purses.move(account, 'credit', REWARD + bonus, 'checkin');
      return found(context, {
        ...describe(after),
        already_checked: false,
        reward_amount: REWARD,
        bonus_amount: bonus,
      });
    }),
  );
  return service;
}

function describe({ dates, streak, total }: { dates: string[]; streak: number; total: number }) {
  return {
    checked_dates: dates,
    last_checkin_date: dates.at(-1) ?? null,
    streak,
    total_rewards: total,
  };
}

/** Local, as "2026-12-23", so many days from now. */
function dayAt(days: number): string {
  const day = new Date();
  // setDate carries over into other months and years, so -1 on the first of March gives the last
  // day of February.
  day.setDate(day.getDate() + days);
  const parts = [day.getFullYear(), day.getMonth() + 1, day.getDate()];
  return parts.map((part) => String(part).padStart(2, '0')).join('-');
}

/*
 * Rewards actions in micro-apps with credits and keeps small texts for each account. A habit
 * check-in is first compared with those already noted, then every accepted action goes through the
 * same reward step. Check-ins and texts live in memory, both under keys that begin with the
 * account's id.
 */
import { Hono } from 'hono';
import { asUser, found, readTexts, refuse } from '../http.ts';
import type { Platform } from '../platform.ts';

const STORAGE = '/api/v1/mobile/app-storage';

/** In credits. What an app calls by a name of its own earns nothing. */
const REWARDS = new Map([
  ['habit_checkin', 3],
  ['focus_complete', 5],
  ['task_done', 2],
]);

/** What people do in micro-apps, which may earn credits, and what these keep for them. */
export function appUse(platform: Platform): Hono {
  const service = new Hono();
  const checkins = new Set<string>();
  const storage = new Map<string, string>();

  service.post(
    '/api/v1/mobile/apps/action',
    asUser(platform, async (account, context) => {
      const { app_id, action, target_id = '' } = await readTexts(context);
      if (!app_id || !action) return refuse(context, 422, 'Which app, and what was done?');
      if (action === 'habit_checkin') {
        // The day is that of UTC, whatever the user's time zone.
        const today = new Date().toISOString().slice(0, 10);
        // The target is part of the key: two habits in one app earn 3 credits each on the same
        // day, while repeating one of them earns 0.
        const checkin = JSON.stringify([account.id, app_id, target_id, today]);
        if (checkins.has(checkin)) {
          return found(context, { already_done_today: true, reward_amount: 0 });
        }
        checkins.add(checkin);
      }
      // An unlisted action is still accepted, with a reward of 0.
      const reward = REWARDS.get(action) ?? 0;
      platform.purses.move(account, 'credit', reward, action);
      return found(context, {
        message: 'Well done',
        reward_amount: reward,
        already_done_today: false,
      });
    }),
  );

  const placeOf = (userId: string, key = '') => JSON.stringify([userId, key]);

  service.get(
    STORAGE,
    asUser(platform, ({ id }, context) => {
      const value = storage.get(placeOf(id, context.req.query('key')));
      return found(context, value === undefined ? { exists: false } : { exists: true, value });
    }),
  );

  service.post(
    STORAGE,
    asUser(platform, async ({ id }, context) => {
      const { key, value } = await readTexts(context);
      // An empty text may be stored, but an empty key may not.
      if (!key || value === undefined) return refuse(context, 422, 'A key and a text are needed');
      storage.set(placeOf(id, key), value);
      return found(context, {});
    }),
  );

  service.delete(
    STORAGE,
    asUser(platform, ({ id }, context) => {
      // Deleting a key that does not exist gets the same answer as deleting one that does.
      storage.delete(placeOf(id, context.req.query('key')));
      return found(context, {});
    }),
  );
  return service;
}

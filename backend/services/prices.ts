import { Hono } from 'hono';
import { asUser, found, readBody, refuse } from '../http.ts';
import type { Platform } from '../platform.ts';
import { PACKS, PLANS, TASK_PRICES } from '../products.ts';

const CREDITS = '/api/v1/lumekit/credits';

const SETTINGS = [
  ['checkin.reward_credits', 'checkin', 'Daily Check-in Reward', 5],
  ['checkin.streak_bonus_credits', 'checkin', 'Streak Check-in Bonus', 15],
  ['microapp.creation_cost_credits', 'microapp', 'App Dev Cost', 50],
] as const;

/** Where the app looks for what is on sale, one after the other. */
const SHOP_WINDOWS = [
  '/api/v1/payments/options',
  '/api/v1/payments/catalog',
  '/api/v1/membership/catalog',
  '/api/v1/wallet/catalog',
];

/** What things cost. Anybody may ask. */
export function prices(platform: Platform): Hono {
  const service = new Hono();
  const changed = new Map<string, unknown>();

  service.get(`${CREDITS}/task-pricing`, (context) =>
    found(context, {
      items: TASK_PRICES.map(([taskType, costPerUse, displayNameEn, displayNameZh], index) => ({
        taskType,
        costPerUse,
        displayNameEn,
        displayNameZh,
        displayOrder: index + 1,
      })),
    }),
  );

  service.get(`${CREDITS}/platform-naming`, (context) =>
    found(context, { creditUnitEn: 'credits', creditUnitZh: '算力', creditUnitSymbol: '⚡' }),
  );

  // The prices of the app read `items`, the console where they are made `configs`.
  service.get(`${CREDITS}/config`, (context) => {
    const rows = SETTINGS.map(([key, category, name, defaultValue]) => ({
      key,
      category,
      name,
      value: changed.get(key) ?? defaultValue,
      defaultValue,
    }));
    return found(context, {
      items: rows.map(({ key, value, defaultValue }) => ({ key, value, defaultValue })),
      configs: rows.map((row) => ({
        config_key: row.key,
        config_category: row.category,
        config_name: row.name,
        config_value: row.value,
        default_value: row.defaultValue,
      })),
    });
  });

  service.put(
    `${CREDITS}/config/:key`,
    asUser(platform, async (_, context) => {
      const key = context.req.param('key') ?? '';
      if (!SETTINGS.some(([known]) => known === key)) {
        return refuse(context, 404, 'There is no such setting');
      }
      changed.set(key, (await readBody(context)).config_value);
      return found(context, {});
    }),
  );

  for (const path of SHOP_WINDOWS) {
    service.get(path, (context) =>
      found(context, { packs: PACKS, plans: PLANS, availableChannels: ['google_play'] }),
    );
  }
  return service;
}

import { Hono } from 'hono';
import { asUser, found, readBody, refuse } from '../http.ts';
import type { Platform } from '../platform.ts';
import { PACKS, PLANS, TASK_PRICES } from '../products.ts';

const CREDITS = '/api/v1/lumekit/credits';

/** By the categories of the console, one each. */
const SETTINGS = [
  ['microapp.creation_cost_credits', 'dev_fee', 'App Dev Cost', 50, 'credits'],
  ['creator.annual_fee_share_ratio', 'creator_share', 'Annual Fee Creator Share', 0.5, ''],
  ['hosting.monthly_light_credits', 'cloud_service', 'Light Hosting Monthly Cost', 100, 'credits'],
  ['checkin.validity_period_days', 'lifecycle', 'Check-in Credits Validity', 180, 'days'],
  ['vip.quota_usd.pro', 'vip_privilege', 'Pro Free Quota', 5, 'USD'],
] as const;

/** Where the app looks for what is on sale, one after the other. */
const SHOP_WINDOWS = [
  '/api/v1/payments/options',
  '/api/v1/payments/catalog',
  '/api/v1/membership/catalog',
  '/api/v1/wallet/catalog',
];

/** What things cost. Anybody may ask, and Ana may change it. */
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
    const rows = SETTINGS.map(([key, category, name, defaultValue, unit]) => ({
      key,
      category,
      name,
      unit,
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
        unit: row.unit,
      })),
    });
  });

  service.put(
    `${CREDITS}/config/:key`,
    asUser(platform, async ({ username }, context) => {
      if (username !== 'ana') return refuse(context, 403, 'Your account can’t change this');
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

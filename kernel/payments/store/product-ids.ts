// The names under which the phone's store sells what the catalog offers.

const PREFIX = 'cc.orvanta.app.';

/** Also by the names of other services. The store has no larger pack than that of 200,000. */
const PACK_PRODUCT_ID = new Map([
  ['pkg_starter', 'credits.1000'],
  ['pkg_value', 'credits.5000'],
  ['pkg_pro', 'credits.15000'],
  ['pkg_ultra', 'credits.50000'],
  ['pkg_mega', 'credits.100000'],
  ['pkg_enterprise', 'credits.200000'],
  ['pack_1000', 'credits.1000'],
  ['pack_5000', 'credits.5000'],
  ['pack_15000', 'credits.15000'],
  ['pack_50000', 'credits.50000'],
  ['credits.starter', 'credits.1000'],
  ['credits.value', 'credits.5000'],
  ['credits.pro', 'credits.15000'],
  ['credits.ultra', 'credits.50000'],
  ['credits.mega', 'credits.100000'],
  ['credits.enterprise', 'credits.200000'],
  ['credits.500000', 'credits.200000'],
]);

const PLAN_PRODUCT_ID = new Map([
  ['plus_month', 'vip.plus.month'],
  ['plus_year', 'vip.plus.year'],
  ['pro_month', 'vip.pro.month'],
  ['pro_year', 'vip.pro.year'],
  ['max_month', 'vip.max.month'],
  ['max_year', 'vip.max.year'],
  ['ultra_month', 'vip.ultra.month'],
  ['ultra_year', 'vip.ultra.year'],
  ['plan_plus_monthly', 'vip.plus.month'],
  ['plan_plus_yearly', 'vip.plus.year'],
  ['plan_pro_monthly', 'vip.pro.month'],
  ['plan_pro_yearly', 'vip.pro.year'],
]);

/** Each of ours, a plan or a pack, by any of its names. The web cashier takes the same. */
export function productIdFor(name: string): string {
  return productId(PLAN_PRODUCT_ID.has(name) ? PLAN_PRODUCT_ID : PACK_PRODUCT_ID, name);
}

type Product = string | { readonly id: string };

/** Takes a pack, its id, or any name of a store product. */
export function productIdForPack(pack: Product): string {
  return productId(PACK_PRODUCT_ID, pack);
}

export function productIdForPlan(plan: Product): string {
  return productId(PLAN_PRODUCT_ID, plan);
}

function productId(known: ReadonlyMap<string, string>, product: Product): string {
  const id = typeof product === 'string' ? product : product.id;
  const name = known.get(id) ?? id;
  return name.startsWith(PREFIX) ? name : PREFIX + name;
}

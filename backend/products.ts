/**
 * Lists what can be bought for money, credit packs and memberships, and finds one by its order
 * name. The rows are turned into objects by position, so their column order matters.
 * `Orders.settle` tells the two apart by their fields: a plan has `tier`, a pack has `credits`.
 */
const PACK_ROWS = [
  ['pkg_starter', 1000, 69, 9.9, 0],
  ['pkg_value', 5000, 199, 29, 1000],
  ['pkg_pro', 15_000, 699, 99, 3750],
  ['pkg_ultra', 50_000, 1999, 299, 15_000],
  ['pkg_mega', 100_000, 4199, 599, 35_000],
  ['pkg_enterprise', 200_000, 6999, 999, 80_000],
] as const;

const PLAN_ROWS = [
  ['plus', 'monthly', 69, 9.9, 200],
  ['plus', 'yearly', 699, 99, 4800],
  ['pro', 'monthly', 199, 29, 600],
  ['pro', 'yearly', 1999, 299, 14_400],
  ['max', 'monthly', 499, 69, 2000],
  ['max', 'yearly', 4699, 699, 48_000],
  ['ultra', 'monthly', 699, 99, 4000],
  ['ultra', 'yearly', 6999, 999, 96_000],
] as const;

export const PACKS = PACK_ROWS.map(([id, credits, price_cny, price_usd, bonus_credits]) => ({
  id,
  credits,
  price_cny,
  price_usd,
  bonus_credits,
}));

/**
 * The id is put together from the row: 'pro' and 'monthly' give "pro_month", which `productNamed`
 * relies on.
 */
export const PLANS = PLAN_ROWS.map(([tier, period, price_cny, price_usd, bonus_credits]) => ({
  id: `${tier}_${period === 'monthly' ? 'month' : 'year'}`,
  tier,
  period,
  price_cny,
  price_usd,
  bonus_credits,
}));

/** By the name that the pay gateway has for it: "credits.5000", "vip.pro.month". */
export function productNamed(productId: string) {
  // The amount is the key here, not the pack's id, so no two packs may hold equally many credits.
  const pack = PACKS.find(({ credits }) => productId === `credits.${credits}`);
  // "pro_month" is compared as "vip.pro.month". An unknown name gives undefined, on which `settle`
  // returns false.
  return pack ?? PLANS.find(({ id }) => productId === `vip.${id.replace('_', '.')}`);
}

/** "credits.5000", of the name that the phones' stores have for it. */
export function shortProductId(storeId: string): string {
  // "cc.x.app.credits.5000" becomes "credits.5000"; a name without such a beginning comes back
  // unchanged.
  return storeId.replace(/^cc\.[^.]+\.app\./, '');
}

/** The credits that one use costs. */
export const TASK_PRICES = [
  ['image_generation', 10, 'Visual Art', 'AI 绘画'],
  ['code_generation', 12, 'App Dev', '应用开发'],
  ['music_creation', 8, 'Music studio', '音乐制作'],
  ['video_manga', 20, 'Video studio', '视频创作'],
  ['manga_creation', 10, 'Manga design', '漫画设计'],
  ['text_writing', 2, 'Assistant crew', '助理团队'],
  ['analysis_notes', 4, 'Notes & analysis', '分析笔记'],
] as const;

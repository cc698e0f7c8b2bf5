const PACK_ROWS = [
  ['pkg_starter', 1000, 69, 9.9],
  ['pkg_value', 5000, 199, 29],
  ['pkg_pro', 15_000, 699, 99],
  ['pkg_ultra', 50_000, 1999, 299],
  ['pkg_mega', 100_000, 4199, 599],
  ['pkg_enterprise', 200_000, 6999, 999],
] as const;

const PLAN_ROWS = [
  ['plus', 'monthly', 69, 9.9],
  ['plus', 'yearly', 699, 99],
  ['pro', 'monthly', 199, 29],
  ['pro', 'yearly', 1999, 299],
  ['max', 'monthly', 499, 69],
  ['max', 'yearly', 4699, 699],
  ['ultra', 'monthly', 699, 99],
  ['ultra', 'yearly', 6999, 999],
] as const;

export const PACKS = PACK_ROWS.map(([id, credits, price_cny, price_usd]) => ({
  id,
  credits,
  price_cny,
  price_usd,
}));

export const PLANS = PLAN_ROWS.map(([tier, period, price_cny, price_usd]) => ({
  id: `${tier}_${period === 'monthly' ? 'month' : 'year'}`,
  tier,
  period,
  price_cny,
  price_usd,
}));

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

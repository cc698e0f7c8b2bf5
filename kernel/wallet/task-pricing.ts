import type { PlatformNaming, TaskPricingItem } from '@/kernel/bff/credits/task-pricing';
import { WALLET_TEXTS } from '@/kernel/i18n/english/wallet';
import { normalizeSupportedLocale } from '@/kernel/i18n/locale';
import { textsIn } from '@/kernel/i18n/texts';
import { resolveTaskDisplayName } from './task-names';

interface TaskPrices {
  items: readonly TaskPricingItem[];
  naming: PlatformNaming | null;
  /** "empty": the built-in prices, until the server has named its own. */
  source: 'empty' | 'loaded';
}

const BUILT_IN_ROWS = [
  ['image_generation', 10, 'AI 绘画', 'Visual Art'],
  ['code_generation', 12, '应用开发', 'App Dev'],
  ['music_creation', 8, '音乐制作', 'Music studio'],
  ['video_manga', 20, '视频创作', 'Video studio'],
  ['manga_creation', 10, '漫画设计', 'Manga design'],
  ['text_writing', 2, '助理团队', 'Assistant crew'],
  ['analysis_notes', 4, '分析笔记', 'Notes & analysis'],
] as const;

export const BUILT_IN_PRICES: TaskPrices = {
  items: BUILT_IN_ROWS.map(([taskType, costPerUse, displayNameZh, displayNameEn], index) => ({
    taskType,
    costPerUse,
    displayNameZh,
    displayNameEn,
    category: null,
    iconName: null,
    displayOrder: index + 1,
    minTier: 'free',
    dailyFreeQuota: 0,
  })),
  naming: null,
  source: 'empty',
};

export type TaskPricing = ReturnType<typeof readPricing>;

/** The prices with what can be worked out of them. A view may keep the record: new prices come as a new one. */
export function readPricing({ items, naming, source }: TaskPrices) {
  const itemOf = (taskType: string) => items.find((item) => item.taskType === taskType);
  const getCostPerUse = (taskType: string) => itemOf(taskType)?.costPerUse ?? 1;

  return {
    items,
    naming,
    source,
    getCostPerUse,
    /** What must be there before a task starts: nobody is turned away over a price that the server may not ask. */
    getEnforcedCostPerUse: (taskType: string) => (source === 'empty' ? 1 : getCostPerUse(taskType)),
    getRemainingUses(balance: number, taskType: string): number {
      const cost = getCostPerUse(taskType);
      return cost > 0 ? Math.floor(balance / cost) : balance;
    },
    getCreditUnitName(locale: string): string {
      const code = normalizeSupportedLocale(locale);
      if (naming && code === 'zh') return naming.creditUnitZh;
      if (naming && code === 'en') return naming.creditUnitEn;
      return textsIn(code, WALLET_TEXTS).creditUnitName;
    },
    getCreditUnitSymbol: () => naming?.creditUnitSymbol ?? '⚡',
    getTaskDisplayName: (taskType: string, locale: string) =>
      resolveTaskDisplayName(itemOf(taskType) ?? { taskType }, locale),
  };
}

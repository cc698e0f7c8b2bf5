/*
 * Traditional Chinese texts for searching within an explore channel.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { EXPLORE_SEARCH_TEXTS } from './en';

/**
 * Results are counted with 筆 and queries quoted in 「」, where zh.ts uses 条 and “”.
 */
export const exploreSearch: TextsOf<typeof EXPLORE_SEARCH_TEXTS> = {
  placeholder: '搜尋本頻道',
  emptyTitle: '本頻道沒有符合的內容',
  emptyBody: '找不到與「{q}」相關的內容。換個說法，或清除後查看整個頻道。',
  emptyAction: '清除搜尋',
  resultSub: '{count} 筆結果',
  recentTitle: '最近搜尋',
  recentClear: '清除',
  emptyAllContent: '在所有內容中搜尋「{q}」',
  resultOne: '1 筆結果',
};

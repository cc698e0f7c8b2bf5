/*
 * Simplified Chinese texts for searching within an explore channel.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { EXPLORE_SEARCH_TEXTS } from './en';

/**
 * The measure word 条 fits any number, so resultOne is resultSub with 1.
 */
export const exploreSearch: TextsOf<typeof EXPLORE_SEARCH_TEXTS> = {
  placeholder: '搜索本频道',
  emptyTitle: '本频道没有匹配的内容',
  emptyBody: '没有找到与“{q}”相关的内容。换个说法，或清空后查看整个频道。',
  emptyAction: '清除搜索',
  resultSub: '{count} 条结果',
  recentTitle: '最近搜索',
  recentClear: '清除',
  emptyAllContent: '在全部内容中搜索“{q}”',
  resultOne: '1 条结果',
};

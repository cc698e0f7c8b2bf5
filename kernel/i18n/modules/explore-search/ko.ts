/*
 * Korean texts for searching within an explore channel.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { EXPLORE_SEARCH_TEXTS } from './en';

/**
 * The counter 개 has no plural, so resultOne equals resultSub with {count} as 1.
 */
export const exploreSearch: TextsOf<typeof EXPLORE_SEARCH_TEXTS> = {
  placeholder: '이 채널에서 검색',
  emptyTitle: '이 채널에 일치하는 작품이 없어요',
  emptyBody: '‘{q}’에 맞는 작품이 없어요. 다른 말로 찾거나 검색어를 지우고 채널 전체를 보세요.',
  emptyAction: '검색 지우기',
  resultSub: '검색 결과 {count}개',
  recentTitle: '최근 검색',
  recentClear: '지우기',
  emptyAllContent: '전체에서 ‘{q}’ 검색',
  resultOne: '검색 결과 1개',
};

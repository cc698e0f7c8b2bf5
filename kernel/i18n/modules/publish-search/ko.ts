/*
 * Korean texts for searching one's own published works.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PUBLISH_SEARCH_TEXTS } from './en';

/**
 * The particle `에` after `‘{q}’` has one form after vowels and consonants, so it fits whatever was
 * searched.
 */
export const publishSearch: TextsOf<typeof PUBLISH_SEARCH_TEXTS> = {
  placeholder: '게시한 작품 검색',
  emptyTitle: '일치하는 작품이 없어요',
  emptyBody: '게시한 작품 중 ‘{q}’에 맞는 것이 없어요. 다른 말로 찾거나 검색을 지우고 모두 보세요.',
  emptyAction: '검색 지우기',
  emptySearchAll: '전체에서 ‘{q}’ 검색',
  recentTitle: '최근 검색',
  recentClear: '지우기',
  all: '전체',
  queued: '곧 공개',
  live: '게시됨',
  shelved: '게시 취소됨',
  refresh: '새로고침',
  refreshing: '새로고침 중',
};

/*
 * Korean wording for the works history: state labels, the end-of-list line, and a search with its
 * no-match state.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_HISTORY_TEXTS } from './en';

/**
 * The counter 개 and its particle attach straight to {count}; add no space there.
 */
export const createHistory: TextsOf<typeof CREATE_HISTORY_TEXTS> = {
  all: '전체',
  running: '진행 중',
  done: '완료',
  failed: '미완료',
  allLoaded: '작품 {count}개를 모두 표시했어요',
  searchPlaceholder: '내 작품 검색',
  searchEmptyTitle: '일치하는 작품이 없어요',
  searchEmptyBody: '‘{q}’에 맞는 작품이 없어요. 다른 말로 찾거나 검색을 지워 보세요.',
  searchEmptyAction: '검색 지우기',
  searchEverywhere: '전체에서 ‘{q}’ 검색',
  recentTitle: '최근 검색',
  recentClear: '지우기',
};

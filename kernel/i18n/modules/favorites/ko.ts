/*
 * Korean wording for a searchable favourites view and its empty states.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FAVORITES_TEXTS } from './en';

/**
 * The particle 에 after ‘{q}’ has one form whatever sound comes before it, so emptyBody stays
 * grammatical for any search words.
 */
export const favorites: TextsOf<typeof FAVORITES_TEXTS> = {
  placeholder: '즐겨찾기 검색',
  emptyTitle: '일치하는 항목이 없어요',
  emptyBody: '여기에는 ‘{q}’에 맞는 항목이 없어요. 다른 말로 찾거나 검색을 지우고 모두 보세요.',
  emptyAction: '검색 지우기',
  emptySearchAll: '전체에서 ‘{q}’ 검색',
  recentTitle: '최근 검색',
  recentClear: '지우기',
  goDiscover: '둘러보기로 이동',
  starsEmptyTitle: '아직 저장한 항목이 없어요',
  starsEmptyBody: '저장한 앱과 작품이 여기에 표시돼요.',
  recentEmptyTitle: '아직 연 앱이 없어요',
  recentEmptyBody: '열어 본 앱이 여기에 표시돼요.',
  backToStars: '즐겨찾기 보기',
  worksEmptyTitle: '즐겨찾기한 작품이 없어요',
  worksEmptyBody: '작품을 즐겨찾기에 추가하면 여기에 표시돼요.',
  goWorks: '내 작품 보기',
  onlyOwnWorks: '아직은 내 작품만 저장했어요',
};

/*
 * Traditional Chinese wording for a searchable favourites view and its empty states.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FAVORITES_TEXTS } from './en';

/**
 * emptyBody limits its claim to "this column", which leaves room for emptySearchAll to offer the
 * same {q} across all content.
 */
export const favorites: TextsOf<typeof FAVORITES_TEXTS> = {
  placeholder: '搜尋你的收藏',
  emptyTitle: '沒有符合的內容',
  emptyBody: '這一欄裡沒有與「{q}」相符的內容。換個說法，或清除搜尋查看全部。',
  emptyAction: '清除搜尋',
  emptySearchAll: '在所有內容中搜尋「{q}」',
  recentTitle: '最近搜尋',
  recentClear: '清除',
  goDiscover: '前往「探索」',
  starsEmptyTitle: '還沒有收藏',
  starsEmptyBody: '收藏的應用程式和作品會顯示在這裡。',
  recentEmptyTitle: '還沒有開啟過應用程式',
  recentEmptyBody: '開啟過的應用程式會顯示在這裡。',
  backToStars: '查看收藏',
  worksEmptyTitle: '還沒有收藏作品',
  worksEmptyBody: '收藏一件作品，它就會顯示在這裡。',
  goWorks: '查看我的作品',
  onlyOwnWorks: '目前只收藏了你自己的作品',
};

/*
 * Simplified Chinese wording for a searchable favourites view and its empty states.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FAVORITES_TEXTS } from './en';

/**
 * emptyBody speaks of this column alone, whereas emptySearchAll offers to look for {q} across the
 * whole site.
 */
export const favorites: TextsOf<typeof FAVORITES_TEXTS> = {
  placeholder: '搜索你的收藏',
  emptyTitle: '没有匹配的内容',
  emptyBody: '这一栏里没有与“{q}”匹配的。换个说法，或清除搜索查看全部。',
  emptyAction: '清除搜索',
  emptySearchAll: '去全站找「{q}」',
  recentTitle: '最近搜索',
  recentClear: '清除',
  goDiscover: '去“发现”看看',
  starsEmptyTitle: '还没有收藏',
  starsEmptyBody: '收藏的应用和作品会显示在这里。',
  recentEmptyTitle: '还没有打开过应用',
  recentEmptyBody: '打开过的应用会显示在这里。',
  backToStars: '查看收藏',
  worksEmptyTitle: '还没有收藏作品',
  worksEmptyBody: '收藏一件作品，它就会显示在这里。',
  goWorks: '查看我的作品',
  onlyOwnWorks: '目前只收藏了你自己的作品',
};

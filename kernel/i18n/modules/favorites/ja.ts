/*
 * Japanese wording for a searchable favourites view and its empty states.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FAVORITES_TEXTS } from './en';

/**
 * {q} sits inside 「」, which keeps the user's words distinct in a script without spaces; goDiscover
 * quotes a section name the same way.
 */
export const favorites: TextsOf<typeof FAVORITES_TEXTS> = {
  placeholder: 'お気に入りを検索',
  emptyTitle: '一致するものがありません',
  emptyBody:
    'ここに「{q}」と一致するものはありません。別の言葉で試すか、検索を消去してすべて表示してください。',
  emptyAction: '検索をクリア',
  emptySearchAll: 'すべてから「{q}」を検索',
  recentTitle: '最近の検索',
  recentClear: 'クリア',
  goDiscover: '「見つける」を開く',
  starsEmptyTitle: 'お気に入りはまだありません',
  starsEmptyBody: '保存したアプリや作品がここに表示されます。',
  recentEmptyTitle: '開いたアプリはまだありません',
  recentEmptyBody: '開いたアプリがここに表示されます。',
  backToStars: 'お気に入りを表示',
  worksEmptyTitle: 'お気に入りの作品はまだありません',
  worksEmptyBody: '作品をお気に入りに追加すると、ここに表示されます。',
  goWorks: '自分の作品を見る',
  onlyOwnWorks: '保存されているのは自分の作品だけです',
};

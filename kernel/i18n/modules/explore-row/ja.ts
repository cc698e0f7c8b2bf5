/*
 * Japanese explore row texts; {title} comes last on its line, unlike in English.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { EXPLORE_ROW_TEXTS } from './en';

export const exploreRow: TextsOf<typeof EXPLORE_ROW_TEXTS> = {
  shareContent: 'Orvanta の「{title}」\n{body}',
  defaultAuthor: 'Orvanta コミュニティ',
  enlarge: '拡大表示',
};

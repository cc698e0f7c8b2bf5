/*
 * Spanish explore row texts; in shareContent, \n puts {body} below the quoted title.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { EXPLORE_ROW_TEXTS } from './en';

export const exploreRow: TextsOf<typeof EXPLORE_ROW_TEXTS> = {
  shareContent: '«{title}» en Orvanta\n{body}',
  defaultAuthor: 'Comunidad Orvanta',
  enlarge: 'Ampliar',
};

/*
 * Norwegian explore row texts; {title} and {body} keep their English placeholder names.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { EXPLORE_ROW_TEXTS } from './en';

export const exploreRow: TextsOf<typeof EXPLORE_ROW_TEXTS> = {
  shareContent: '«{title}» på Orvanta\n{body}',
  defaultAuthor: 'Orvanta-fellesskapet',
  enlarge: 'Vis større',
};

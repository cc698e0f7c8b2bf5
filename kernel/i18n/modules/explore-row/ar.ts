import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { EXPLORE_ROW_TEXTS } from './en';

export const exploreRow: TextsOf<typeof EXPLORE_ROW_TEXTS> = {
  shareContent: '\u200f«{title}» على Orvanta\n{body}',
  defaultAuthor: 'مجتمع Orvanta',
  enlarge: 'عرض أكبر',
};

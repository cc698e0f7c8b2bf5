import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { EXPLORE_ROW_TEXTS } from './en';

export const exploreRow: TextsOf<typeof EXPLORE_ROW_TEXTS> = {
  shareContent: '«\u00a0{title}\u00a0» sur Orvanta\n{body}',
  defaultAuthor: 'Communauté Orvanta',
  enlarge: 'Agrandir',
};

/*
 * Defines the English explore row texts whose type the translations follow.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

export const EXPLORE_ROW_TEXTS = defineTexts('exploreRow', {
  shareContent: '“{title}” on Orvanta\n{body}',
  defaultAuthor: 'Orvanta community',
  enlarge: 'View larger',
});

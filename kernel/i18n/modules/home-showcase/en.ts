/*
 * Source text for a single line introducing the day's highlights.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

export const HOME_SHOWCASE_TEXTS = defineTexts('homeShowcase', {
  insightsMeta: 'What matters today, in brief',
});

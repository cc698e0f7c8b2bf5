/*
 * Turkish version of the one line introducing the day's highlights.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { HOME_SHOWCASE_TEXTS } from './en';

export const homeShowcase: TextsOf<typeof HOME_SHOWCASE_TEXTS> = {
  insightsMeta: 'Bugünün öne çıkanları, kısaca',
};

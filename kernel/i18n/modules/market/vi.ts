/*
 * Vietnamese app center title, worded the same as the vi entry in MARKET_DICTS.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MARKET_TEXTS } from './en';

export const market: TextsOf<typeof MARKET_TEXTS> = {
  title: 'Trung tâm ứng dụng',
};

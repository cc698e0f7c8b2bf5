/*
 * Japanese messages, in polite form, for payment results, returning and unavailable content.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { LINKS_TEXTS } from './en';

export const links: TextsOf<typeof LINKS_TEXTS> = {
  paySuccess: 'お支払いが完了しました',
  checkingOrder: 'ご注文を確認しています',
  returnedApp: 'Orvanta に戻りました',
  contentAway: 'このコンテンツは現在開けません',
};

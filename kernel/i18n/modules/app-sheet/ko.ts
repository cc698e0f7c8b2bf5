/*
 * Korean wording for buying an app with credits; the shortage text shows the remaining balance in
 * parentheses.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_SHEET_TEXTS } from './en';

export const appSheet: TextsOf<typeof APP_SHEET_TEXTS> = {
  buy: '{credits} 크레딧으로 구매',
  buyNote: '1년 동안 쓸 수 있어요',
  insufficientCredits: '{required} 크레딧이 필요해요 (잔액 {balance})',
  unlockedSuccess: '{credits} 크레딧으로 구매했어요',
  buyFailed: '구매하지 못했어요. 잠시 후 다시 시도해 주세요',
  bought: '구매함',
  ownApp: '내 앱',
};

/*
 * Japanese check-in messages, where the possible other device is mentioned in parentheses.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CHECKIN_STORE_TEXTS } from './en';

export const checkinStore: TextsOf<typeof CHECKIN_STORE_TEXTS> = {
  cloudRequired: 'チェックインできませんでした。通信状況を確認して、もう一度お試しください',
  alreadyCheckedOther: '今日はすでにチェックイン済みです（別の端末の可能性があります）',
};

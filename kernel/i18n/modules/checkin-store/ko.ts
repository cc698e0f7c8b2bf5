/*
 * Korean check-in messages, with the possible other device given its own sentence.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CHECKIN_STORE_TEXTS } from './en';

export const checkinStore: TextsOf<typeof CHECKIN_STORE_TEXTS> = {
  cloudRequired: '출석체크하지 못했어요. 연결 상태를 확인하고 다시 시도해 주세요.',
  alreadyCheckedOther: '오늘은 이미 출석체크했어요. 다른 기기에서 했을 수도 있어요',
};

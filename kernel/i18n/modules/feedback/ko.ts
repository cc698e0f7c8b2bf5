/*
 * Korean feedback texts for categories, sending outcomes and thanks.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FEEDBACK_TEXTS } from './en';

export const feedback: TextsOf<typeof FEEDBACK_TEXTS> = {
  categories: { improve: '아이디어', bug: '문제', ux: '사용 편의', other: '기타' },
  retryKept: '의견을 보내지 못해 임시 저장했습니다',
  submittedNotYours: '의견은 이전 계정으로 전송되었습니다',
  successToast: (reference: string) => `감사합니다! 접수 번호: ${reference}`,
  // 을(를) shows both particles because the choice depends on the reference's last sound: 을 after 1
  // (일), 를 after 2 (이).
  successToastCopied: (reference: string) =>
    `감사합니다! 접수 번호 ${reference}을(를) 복사했습니다`,
};

/*
 * Supplies the Korean wording for the console that edits REZA values by category.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ECONOMIC_CONSOLE_TEXTS } from './en';

/**
 * The count 26 takes the counter "개" in subtitle but stands alone in categories.all; change both
 * when it changes.
 */
export const economicConsole: TextsOf<typeof ECONOMIC_CONSOLE_TEXTS> = {
  title: 'REZA 경제 콘솔',
  subtitle: 'REZA 값 실시간 조정 (26개 항목)',
  categories: {
    all: '모든 값 (26)',
    dev_fee: '개발 및 가격',
    creator_share: '수익 배분',
    cloud_service: '클라우드 서비스',
    lifecycle: '기간 및 만료',
    vip_privilege: 'VIP 혜택',
  },
  enterNewValue: '새 값 입력…',
  cancel: '취소',
  save: '저장',
  tune: '조정',
  toastInvalidNumber: '올바른 숫자를 입력하세요',
  toastInvalidJson: 'JSON 형식이 올바르지 않아요',
  toastSuccess: '값을 바꾸고 저장했어요',
  toastFailed: '바꾸지 못했어요',
};

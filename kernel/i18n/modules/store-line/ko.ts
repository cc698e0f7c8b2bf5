/*
 * Korean status lines for a purchase or restore in progress.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { STORE_LINE_TEXTS } from './en';

export const storeLine: TextsOf<typeof STORE_LINE_TEXTS> = {
  holding: { checkout: '스토어에서 구매가 진행 중이에요', restore: '구매를 복원하는 중이에요' },
};

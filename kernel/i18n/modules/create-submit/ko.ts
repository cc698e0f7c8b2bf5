/*
 * Korean submit messages; {count} sits directly against its counter 개.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_SUBMIT_TEXTS } from './en';

export const createSubmit: TextsOf<typeof CREATE_SUBMIT_TEXTS> = {
  split: '작품 {count}개를 한꺼번에 만들고 있어요',
  appQueued: '앱을 만들고 있어요',
};

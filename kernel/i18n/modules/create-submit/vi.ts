/*
 * Vietnamese submit messages; the noun after {count} needs no plural form.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_SUBMIT_TEXTS } from './en';

export const createSubmit: TextsOf<typeof CREATE_SUBMIT_TEXTS> = {
  split: 'Đang tạo cùng lúc {count} tác phẩm',
  appQueued: 'Ứng dụng của bạn đang được tạo',
};

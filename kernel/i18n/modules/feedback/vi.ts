/*
 * Vietnamese feedback texts: category labels, sending outcomes and thank-you messages.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FEEDBACK_TEXTS } from './en';

export const feedback: TextsOf<typeof FEEDBACK_TEXTS> = {
  categories: { improve: 'Ý tưởng', bug: 'Sự cố', ux: 'Dễ sử dụng', other: 'Khác' },
  retryKept: 'Chưa gửi được góp ý. Góp ý đã được lưu thành bản nháp.',
  submittedNotYours: 'Góp ý đã được gửi từ tài khoản trước đó',
  // Shows the code without saying it was copied.
  successToast: (reference: string) => `Cảm ơn bạn! Mã tham chiếu: ${reference}`,
  // "Đã" marks the copying as finished before this message appears.
  successToastCopied: (reference: string) => `Cảm ơn bạn! Đã sao chép mã ${reference}`,
};

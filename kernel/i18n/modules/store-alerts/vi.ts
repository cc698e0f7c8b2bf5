/*
 * Vietnamese titles and messages for store purchase problems, each message giving the cause first
 * and the suggested action after it.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { STORE_ALERTS_TEXTS } from './en';

/**
 * {code} belongs to the message only; the title carries just {service}, so the two strings do not
 * take the same set of values.
 */
export const storeAlerts: TextsOf<typeof STORE_ALERTS_TEXTS> = {
  alreadyOwnedTitle: 'Đã là của bạn',
  alreadyOwnedMsg: 'Bạn đã mua mục này trong cửa hàng. Hãy khôi phục giao dịch mua để dùng ở đây.',
  skuNotFoundTitle: 'Không có sẵn',
  skuNotFoundMsg: 'Hiện cửa hàng không cung cấp mục này. Hãy thử lại sau.',
  switchedAntomTitle: 'Không thể thanh toán qua cửa hàng ở đây',
  switchedAntomMsg: 'Bạn có thể trả bằng thẻ hoặc ví điện tử.',
  serviceUnavailableTitle: '{service} không khả dụng',
  serviceUnavailableMsg: '{service} không thể hoàn tất việc này ({code}). Hãy thử lại sau.',
  okBtn: 'OK',
};

/*
 * Vietnamese labels and toast messages for the console that adjusts REZA values, with their shape
 * taken from the English texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ECONOMIC_CONSOLE_TEXTS } from './en';

/**
 * Bad input has two messages, one for numbers and one for JSON, so keep them distinct. The 26 in
 * subtitle and categories.all is fixed text.
 */
export const economicConsole: TextsOf<typeof ECONOMIC_CONSOLE_TEXTS> = {
  title: 'Bảng điều khiển kinh tế REZA',
  subtitle: 'Chỉnh thông số REZA theo thời gian thực (26 mục)',
  categories: {
    all: 'Tất cả thông số (26)',
    dev_fee: 'Phát triển & giá',
    creator_share: 'Chia doanh thu',
    cloud_service: 'Dịch vụ đám mây',
    lifecycle: 'Thời hạn',
    vip_privilege: 'Đặc quyền VIP',
  },
  enterNewValue: 'Nhập giá trị mới…',
  cancel: 'Hủy',
  save: 'Lưu',
  tune: 'Chỉnh',
  toastInvalidNumber: 'Hãy nhập một số hợp lệ',
  toastInvalidJson: 'JSON không hợp lệ',
  toastSuccess: 'Đã đổi và lưu',
  toastFailed: 'Không đổi được',
};

/*
 * Vietnamese labels for the list of bought apps and cloud services, with brace tokens where values
 * belong.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MY_SUBSCRIPTIONS_TEXTS } from './en';

/**
 * Nouns do not change after a number, so one string covers any count: 12 gives Còn 12 ngày. The
 * braces are literal characters until a value replaces the token.
 */
export const mySubscriptions: TextsOf<typeof MY_SUBSCRIPTIONS_TEXTS> = {
  sheetTitle: 'Gói đăng ký của tôi',
  subscriptionsBtn: 'Gói đăng ký',
  emptyTitle: 'Chưa có gói đăng ký nào',
  emptyHint:
    'Mua ứng dụng hoặc dịch vụ đám mây bằng tín dụng trong Kho ứng dụng, chúng sẽ hiện ở đây',
  daysRemaining: 'Còn {days} ngày',
  expiresAt: 'Hết hạn: {date}',
  paidAmount: 'Đã trả: {credits} tín dụng',
  openApp: 'Mở ứng dụng',
  serviceLabels: {
    annual: 'Giấy phép năm',
    customDomain: 'Tên miền riêng và CDN',
    vectorStorage: 'Mở rộng kho kiến thức',
    dedicatedRuntime: 'Môi trường riêng',
    cloudSnapshot: 'Bản sao đám mây',
    spotlightPin: 'Vị trí nổi bật',
    sourceExport: 'Xuất mã nguồn',
    defaultService: 'Dịch vụ đám mây',
  },
};

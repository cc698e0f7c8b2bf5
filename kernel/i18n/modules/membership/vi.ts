/*
 * Vietnamese texts for membership plans, prices and renewal; arguments are inserted unchanged, so
 * dates and money must be formatted beforehand.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MEMBERSHIP_TEXTS } from './en';

export const membership: TextsOf<typeof MEMBERSHIP_TEXTS> = {
  monthly: 'Theo tháng',
  yearly: 'Theo năm',
  basic: 'Tiêu chuẩn',
  basicBody: 'Sáng tạo và khám phá ngay',
  basicFeatures: [
    'Thử mọi kiểu sáng tạo',
    'Xem Khám phá và mọi kênh',
    'Mục yêu thích và dữ liệu luôn theo bạn',
  ],
  current: 'Hiện tại',
  renews: (date: string) => `Gia hạn ngày ${date}`,
  upgrade: 'Nâng cấp',
  switchToYearly: 'Chuyển sang theo năm',
  switchToMonthly: 'Chuyển sang theo tháng',
  changeTier: 'Chuyển sang hạng này',
  // The "/năm" suffix follows the amount directly, so the amount should not name a period itself.
  saveNote: (amount: string) => `Tiết kiệm ${amount}/năm`,
  perMonth: (price: string) => `${price} / tháng`,
  savePercent: (percent: number) => `Tiết kiệm ${percent}%`,
  yearlyPitch: (amount: string) => `Chuyển sang theo năm, tiết kiệm tới ${amount}`,
  tierRetry: 'Kiểm tra lại',
  // An empty date switches to "starts after the current package", so the text never ends at the
  // word for "day".
  starts: (date: string) => (date ? `Bắt đầu ngày ${date}` : 'Bắt đầu sau gói hiện tại'),
  runsUntil: (tier: string, date: string) =>
    `${tier} có hiệu lực đến ${date}. Sau đó bạn có thể đổi gói.`,
};

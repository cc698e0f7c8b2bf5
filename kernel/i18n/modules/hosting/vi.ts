/*
 * Vietnamese texts for the hosting choice, setting a free public plan beside four private ones.
 * All values are constant strings, and the type-only imports keep the English wording out of this
 * module at run time.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { HOSTING_TEXTS } from './en';

/**
 * Word order may change around {credits}, {usd} and {balance}, but the names inside the braces may
 * not. The ~$10 yearly price is fixed text in two places, recYearlyBadge and private_yearly.
 */
export const hosting: TextsOf<typeof HOSTING_TEXTS> = {
  devCost: 'Phí tạo: {credits} tín dụng (~{usd})',
  balance: 'Số dư: {balance}',
  title: 'Ai được dùng?',
  planFree: 'Miễn phí mãi mãi',
  planYearly: '1,000 tín dụng/năm',
  planMonthly: '{credits} tín dụng/tháng',
  recFreeBadge: 'Nên chọn',
  recYearlyBadge: 'Tiết kiệm 90% · ~$10/năm',
  plans: {
    shared_free: {
      name: 'Công khai',
      description:
        'Mở cho mọi người, bạn dùng miễn phí mãi mãi và nhận một nửa doanh thu mỗi lượt bán bằng tín dụng',
    },
    private_monthly_light: {
      name: 'Riêng tư nhẹ',
      description: 'Chỉ bạn thấy, sức mạnh xử lý nhỏ',
    },
    private_monthly_standard: {
      name: 'Riêng tư chuẩn',
      description: 'Chỉ cho bạn, vẫn nhanh khi dùng nhiều',
    },
    private_monthly_pro: {
      name: 'Riêng tư pro',
      description: 'Cho doanh nghiệp, có sức mạnh riêng cho AI',
    },
    private_yearly: {
      name: 'Riêng tư độc quyền',
      description: 'Một năm chỉ cho bạn, rẻ hơn 90% (~$10/năm) và rất ổn định',
    },
  },
};

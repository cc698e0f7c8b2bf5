/*
 * Vietnamese wording for deleting local data and resetting settings. Entries with a count or a
 * list are functions, and the rest are constants. The type-only import of the English texts fixes
 * the parameter types and adds nothing at run time.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CLEAR_DATA_TEXTS } from './en';

export const clearData: TextsOf<typeof CLEAR_DATA_TEXTS> = {
  title: 'Trên thiết bị này',
  cacheDesc: 'Ứng dụng mở gần đây và tác phẩm bạn đã ẩn',
  // Vietnamese nouns have no plural ending, so 1 and 10 read correctly with the same template.
  recents: (count) => `${count} ứng dụng mở gần đây`,
  hides: (count) => `${count} tác phẩm đã ẩn`,
  nothing: 'Không có gì để xóa',
  working: 'Đang xóa…',
  cacheConfirm:
    'Danh sách ứng dụng mở gần đây sẽ bị xóa, và các tác phẩm đã ẩn hiện lại trong “Khám phá”.',
  cleared: (list) => `Đã xóa: ${list}`,
  // The list is inserted as passed, so the caller decides its separators and order.
  returning: (list) => `Trở lại ở lần mở sau: ${list}`,
  terms: 'Xóa tìm kiếm gần đây',
  termsDesc: 'Những gì bạn đã tìm trong các danh sách',
  termsConfirm: 'Các danh sách sẽ quên những gì bạn đã tìm. Lịch sử của tìm kiếm chung vẫn còn.',
  again: 'Xóa lại',
  traces: 'Xóa lượt thích và dấu đã đọc',
  tracesDesc: 'Lượt thích và theo dõi trong “Kỳ thú”, và các thông báo bạn đã đọc',
  tracesConfirm:
    'Lượt thích và theo dõi trong “Kỳ thú” sẽ mất, và thông báo có thể lại hiện là chưa đọc.',
  receipts: 'Xóa mã đơn hàng và mã góp ý',
  receiptsDesc: 'Mã bạn cung cấp khi hỏi về giao dịch mua hoặc góp ý',
  receiptsConfirm: 'Bạn sẽ không còn cung cấp được các mã này khi hỏi về giao dịch mua hoặc góp ý.',
  resetScope: (count) => `${count} cài đặt đã đổi`,
  resetNothing: 'Mọi thứ đang ở mặc định',
  resetWorking: 'Đang đặt lại…',
  resetConfirm: 'Tài khoản và tác phẩm của bạn vẫn giữ nguyên.',
  resetList: (list) => `Trở về mặc định: ${list}`,
  // With (3, 2) both figures are shown. With (0, 2) the first would be a zero, so the text says
  // the deletion is temporary and names the 2.
  termsSomeReturn: (cleared, returning) =>
    cleared > 0
      ? `Đã xóa tìm kiếm: ${cleared}. Trở lại ở lần mở sau: ${returning}.`
      : `Tạm thời đã xóa. Tìm kiếm sẽ trở lại ở lần mở sau: ${returning}.`,
  // (0, 4) gives only the 4 left.
  termsNotAll: (cleared, left) =>
    cleared > 0
      ? `Đã xóa tìm kiếm: ${cleared}. Còn lại: ${left}. Hãy xóa lại.`
      : `Tìm kiếm còn lại: ${left}. Hãy xóa lại.`,
};

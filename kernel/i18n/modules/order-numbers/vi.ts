/*
 * Supplies the Vietnamese wording for order references, copy prompts and payment outcomes, typed
 * against the English table. Callers pass already formatted values to the function entries and
 * read the others as strings.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ORDER_NUMBERS_TEXTS } from './en';

export const orderNumbers: TextsOf<typeof ORDER_NUMBERS_TEXTS> = {
  withRef: (text, reference) => `${text} · Đơn hàng ${reference}`,
  // Must keep the withRef wording in front of the copied mark, or the line changes once it is
  // copied.
  withRefCopied: (text, reference) => `${text} · Đơn hàng ${reference} (đã sao chép)`,
  lastOrder: 'Đơn hàng gần nhất',
  lastOrderAt: (when) => `${when} · chạm để sao chép mã đơn hàng`,
  // Without a time the name joins the prompt through a single dot.
  lastOrderOf: (name, when) =>
    when
      ? `${name} · ${when} · chạm để sao chép mã đơn hàng`
      : `${name} · chạm để sao chép mã đơn hàng`,
  lastOrderHint: 'Chạm để sao chép mã đơn hàng và cung cấp mã này khi hỏi về lần mua này',
  lastOrderCopied: 'Đã sao chép mã đơn hàng',
  lastOrderCopy: 'Sao chép',
  // Vietnamese nouns do not change with number, so no case for 1 is needed.
  historyCount: (count) => `Thiết bị này lưu ${count} mã đơn hàng gần nhất`,
  historyHint: 'Chạm vào một dòng để sao chép mã đơn hàng',
  // 'A1' with no time gives 'Đơn hàng A1'.
  orderRefLine: (reference, when) =>
    when ? `Đơn hàng ${reference} · ${when}` : `Đơn hàng ${reference}`,
  orderRefLineOf: (name, line) => `${name} · ${line}`,
  historyTakeAll: 'Sao chép tất cả mã đơn hàng',
  historyTaken: (count) => `Đã sao chép ${count} mã đơn hàng`,
  historyTakeFailed: 'Chưa sao chép được. Hãy chạm vào một dòng để sao chép mã của dòng đó',
  landedCredits: (amount, unit) => `Đã cộng ${amount} ${unit}`,
  landedTier: (tier) => `${tier} đã có hiệu lực`,
  paidNotYours: 'Thanh toán hoàn tất. Giao dịch này thuộc về tài khoản bạn đã đăng nhập trước đó',
  paidAsGuest: 'Bạn đã trả tiền trước khi đăng nhập. Hãy đăng xuất để dùng',
  paidElsewhere: 'Thanh toán hoàn tất. Giao dịch này thuộc về tài khoản đã đặt mua',
};

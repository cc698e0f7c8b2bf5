/*
 * Supplies the Vietnamese subscription texts; manageFailed covers a subscription missing from this
 * device's store, while the two variants after it cover a store that did not open.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SUBSCRIPTION_TEXTS } from './en';

export const subscription: TextsOf<typeof SUBSCRIPTION_TEXTS> = {
  manage: 'Quản lý gói đăng ký',
  manageHint: 'Thay đổi hoặc hủy trong cửa hàng',
  manageFailed:
    'Gói đăng ký của bạn không có trong cửa hàng của thiết bị này. Hãy quản lý ở nơi bạn đã mua',
  manageFailedCopied: 'Cửa hàng không mở được. Đã sao chép địa chỉ, hãy mở bằng trình duyệt',
  // Needs the address as readable text, since the user has to type or copy it from the message.
  manageFailedAt: (address: string) => `Cửa hàng không mở được. Hãy truy cập ${address}`,
  cancelFirst: 'Hủy gói đăng ký trước',
  deleteKeepsSubscription:
    'Xóa tài khoản không kết thúc gói đăng ký trong cửa hàng. Hãy hủy ở đó, nếu không bạn vẫn bị trừ tiền.',
};

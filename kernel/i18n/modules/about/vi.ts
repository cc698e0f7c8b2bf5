/*
 * Vietnamese texts of the about page, addressing the user as bạn. The annotation checks the object
 * against the shape of the English table.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ABOUT_TEXTS } from './en';

/**
 * dataBody promises that works, notes and credits are there wherever one signs in, while searches,
 * drafts and recent apps stay on this device.
 */
export const about: TextsOf<typeof ABOUT_TEXTS> = {
  title: 'Giới thiệu',
  versionLabel: 'Phiên bản',
  versionCopied: 'Đã sao chép phiên bản',
  updateLabel: 'Có bản cập nhật',
  updateHint: 'Xem phiên bản mới trên cửa hàng',
  infoTitle: 'Điều nên biết',
  infoCaption: 'Về ứng dụng này và dữ liệu của bạn',
  openHint: 'Đọc',
  editionTitle: 'Phiên bản này',
  editionBody:
    'Đây là ứng dụng Orvanta dành cho điện thoại. Tính năng mới có trong các bản cập nhật. Một số được mở dần, nên ứng dụng của bạn có thể hơi khác của bạn bè.',
  dataTitle: 'Dữ liệu của bạn',
  dataBody:
    'Lượt tìm kiếm, bản nháp và ứng dụng mở gần đây được lưu trên thiết bị này. Tác phẩm, ghi chú và tín dụng thuộc về tài khoản, nên bạn đăng nhập ở đâu cũng có. Bạn có thể xóa những gì thiết bị lưu ngay trong phần cài đặt này.',
};

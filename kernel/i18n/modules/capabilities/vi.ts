/*
 * Vietnamese texts for quick actions and device features, including check-in results, identity
 * prompts and connection errors.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CAPABILITIES_TEXTS } from './en';

/**
 * Saying that today's check-in was already made keeps a repeat from looking like a new success.
 * describeImage is a full request for details of a picture, so it is longer than the labels around
 * it and should keep naming what to describe.
 */
export const capabilities: TextsOf<typeof CAPABILITIES_TEXTS> = {
  habitAlreadyDone: 'Hôm nay bạn đã điểm danh rồi',
  habitCheckinSuccess: 'Đã điểm danh',
  focusSuccess: 'Đã ghi lại thời gian tập trung',
  taskSuccess: 'Đã xong việc',
  noteFailed: 'Không lưu được ghi chú lên đám mây',
  noteSynced: 'Đã lưu ghi chú lên đám mây',
  confirm: 'OK',
  cancel: 'Hủy',
  pleaseSelect: 'Chọn một mục',
  biometricPrompt: 'Xác nhận đó là bạn',
  biometricFallback: 'Dùng khóa màn hình',
  signInRequired: 'Đăng nhập để tiếp tục',
  actionSubmitFailed: 'Không gửi được. Hãy thử lại',
  serverFormatError: 'Đã có lỗi từ phía chúng tôi. Hãy thử lại sau',
  networkNotConnected: 'Bạn đang ngoại tuyến. Hãy kiểm tra kết nối',
  noteTitle: 'Ghi chú nhanh',
  describeImage:
    'Hãy phân tích và mô tả chi tiết thông tin chính, các chủ thể và bối cảnh trong hình ảnh này.',
  alarms: 'Lời nhắc',
  silentAlarms: 'Lời nhắc im lặng',
  saveImage: 'Lưu hình ảnh',
};

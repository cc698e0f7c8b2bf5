/*
 * Vietnamese consent wording covering an app's requests, the allow and deny answers, link-driven
 * steps and reminders.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_CONSENT_TEXTS } from './en';

/**
 * The two reminder strings belong together: onTime asks, and onTimeWhy gives the cost of refusing,
 * up to one hour's delay, then points to the settings about to open. Change one with the other in
 * view.
 */
export const appConsent: TextsOf<typeof APP_CONSENT_TEXTS> = {
  microphone: '“{app}” muốn dùng micrô',
  camera: '“{app}” muốn dùng máy ảnh',
  location: '“{app}” muốn biết vị trí của bạn',
  clipboard: '“{app}” muốn đọc nội dung bạn đã sao chép',
  credits: '“{app}” muốn dùng tín dụng của bạn',
  onlyOnce: 'Nếu cho phép, bạn sẽ không bị hỏi lại với ứng dụng này.',
  allow: 'Cho phép',
  deny: 'Không cho phép',
  linkTask: 'Để một liên kết dùng “{app}” thay bạn?',
  typeStep: 'Nhập “{text}”',
  tapStep: 'Chạm vào “{name}”',
  useStep: 'Dùng “{name}”',
  placeStep: 'Chạm vào một điểm trên trang',
  notifications: '“{app}” muốn gửi lời nhắc cho bạn',
  onTime: 'Nhận lời nhắc đúng giờ?',
  onTimeWhy:
    'Nếu không, lời nhắc có thể đến muộn tới một giờ. Hãy cho phép trong phần cài đặt sắp mở.',
};

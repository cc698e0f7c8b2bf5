/*
 * Supplies the Vietnamese wording for the area where users create, improve and test apps.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_LAB_TEXTS } from './en';

/**
 * The user is "bạn" and the service is "chúng tôi", the "we" that excludes the listener. The tab
 * label "Tạo mới" names the action and omits the word for "app".
 */
export const developerLab: TextsOf<typeof DEVELOPER_LAB_TEXTS> = {
  bannerTitle: 'Tạo ứng dụng của riêng bạn',
  bannerBody: 'Bạn mô tả, chúng tôi làm',
  draftBadge: 'Bản nháp',
  tabCreate: 'Tạo mới',
  tabEvolve: 'Cải thiện',
  tabTest: 'Thử',
  testHint: 'Xem trang của một ứng dụng như người khác sẽ thấy. Chọn ứng dụng hoặc nhập địa chỉ.',
  inputA11y: 'Địa chỉ trang',
  launchApp: 'Mở trang',
  enterUrlToast: 'Hãy nhập địa chỉ trước',
  defaultAppTitle: 'Trang thử',
  economicConsoleBtn: 'Bảng điều khiển kinh tế',
  windowLead:
    'Hãy nói ứng dụng cần làm gì, chúng tôi sẽ tạo. Bạn nhận tín dụng khi người khác mua.',
};

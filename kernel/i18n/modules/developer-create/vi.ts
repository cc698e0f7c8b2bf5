/*
 * Vietnamese texts for the app creation screen: the form, the credit and build messages, and
 * starter ideas made of a name and a description. The type-only imports vanish when compiled,
 * which leaves a plain object with no dependency at run time.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_CREATE_TEXTS } from './en';

/**
 * insufficientCreditsToast takes three values, and the last is a fragment instead of a number. For
 * 20 credits, 50 needed and 10 for hosting, hostingCostExtra first becomes ', trong đó 10 cho lưu
 * trữ', and the whole reads 'Bạn có 20 tín dụng. Cần 50, trong đó 10 cho lưu trữ.' Adding a space
 * or comma before {extra} would double the separator, and would leave it dangling when {extra} is
 * empty.
 */
export const developerCreate: TextsOf<typeof DEVELOPER_CREATE_TEXTS> = {
  templatesLabel: 'Bắt đầu từ một ý tưởng',
  selectTemplate: 'Dùng ý tưởng “{name}”',
  nameLabel: 'Tên',
  namePlaceholder: 'Hẹn giờ pha trà',
  promptLabel: 'Ứng dụng cần làm gì?',
  promptPlaceholder: 'Hẹn giờ cho từng loại trà, có tiếng chiêng khi xong',
  emptyPromptToast: 'Hãy mô tả ứng dụng trước',
  promptLoadedToast: 'Mô tả của bạn đã sẵn sàng để gửi',
  customApp: 'Ứng dụng của tôi',
  launchingToast: 'Đang mở {name}…',
  createAction: 'Tạo ứng dụng với {cost} tín dụng',
  studioAction: 'Mở trong “Tạo”',
  previewAction: 'Xem trước',
  hostingCostExtra: ', trong đó {cost} cho lưu trữ',
  insufficientCreditsToast: 'Bạn có {current} tín dụng. Cần {needed}{extra}.',
  creatingHint:
    'Ứng dụng đang được tạo. Có thể mất một phút. Bạn cứ rời đi, ứng dụng vẫn sẽ được tạo.',
  deploySuccessToast: 'Ứng dụng của bạn đã sẵn sàng',
  deployFailedToast: 'Không tạo được ứng dụng. Bản xem trước sẽ mở thay thế.',
  templates: {
    focusTimer: {
      name: 'Hẹn giờ tập trung',
      prompt:
        'Hẹn giờ 25 phút làm việc tập trung và 5 phút nghỉ, có tiếng chiêng và số lượt trong ngày.',
    },
    habits: {
      name: 'Thói quen',
      prompt:
        'Danh sách thói quen hằng ngày để đánh dấu, có chuỗi ngày của từng thói quen và lịch tháng.',
    },
    tripMoney: {
      name: 'Chi phí chuyến đi',
      prompt: 'Bạn bè đi cùng ghi ai đã trả khoản nào. Cuối cùng thấy ngay ai nợ ai bao nhiêu.',
    },
    checklist: {
      name: 'Danh sách việc',
      prompt: 'Danh sách cho mỗi buổi sáng, làm mới mỗi ngày, ô lớn và lời khen khi xong hết.',
    },
    familyTree: {
      name: 'Gia phả',
      prompt: 'Gia phả với tên, ngày sinh, câu chuyện ngắn về từng người và ô tìm kiếm.',
    },
    gifts: {
      name: 'Ý tưởng quà tặng',
      prompt: 'Ý tưởng quà cho từng người kèm giá và liên kết, cùng những món đã tặng.',
    },
  },
};

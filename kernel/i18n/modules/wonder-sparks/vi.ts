/*
 * Vietnamese labels and toasts for the daily ideas, covering the routes, the input box and the bag
 * for saved ones.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_SPARKS_TEXTS } from './en';

/**
 * almanacSub writes the count as "Ba" and quotes “Kỳ thú”, so a change to either must be repeated
 * here.
 */
export const wonderSparks: TextsOf<typeof WONDER_SPARKS_TEXTS> = {
  routeCreate: 'Bắt đầu tạo',
  routeDiscover: 'Xem thêm',
  routeInsights: 'Đọc tóm tắt',
  routeMarket: 'Mở ứng dụng',
  brief: 'Ý tưởng',
  toastSeeded: 'Ý tưởng đã ở ô nhập. Chỉnh lại rồi bắt đầu',
  keep: 'Giữ lại',
  kept: 'Trong túi',
  toastKept: 'Đã giữ trong túi ý tưởng',
  toastReleased: 'Đã lấy ra khỏi túi',
  undo: 'Hoàn tác',
  almanacTitle: 'Ý tưởng hôm nay',
  almanacSub: 'Ba ý tưởng cho hôm nay, ý đầu tiên ở “Kỳ thú”',
  almanacMore: 'Ý tưởng khác',
  almanacSheetSub: 'Chọn hướng đi của bạn',
  capsuleToastLaunched: 'Kế hoạch đã ở ô nhập',
  tooLong: 'Prompt này quá dài cho túi ý tưởng',
};

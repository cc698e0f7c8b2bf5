/*
 * Vietnamese wording for improving an app with credits and going back to its first form, typed by
 * the English definition.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_REFINE_TEXTS } from './en';

/**
 * The noun "tín dụng" does not change with the amount, so one string serves 1 and 20 alike. Keep
 * {cost} and {balance} in their roles: price first, then what the user holds.
 */
export const appRefine: TextsOf<typeof APP_REFINE_TEXTS> = {
  currentApp: 'Ứng dụng này',
  ownerBadge: 'Của bạn',
  balance: '{credits} tín dụng',
  placeholder: 'Bạn muốn cải thiện điều gì?',
  submitBtn: 'Cải thiện với {cost} tín dụng',
  resetBtn: 'Bản gốc',
  resetA11y: 'Trở về ứng dụng gốc',
  defaultPrompt: 'UI mới và mẹo từ AI',
  addTag: 'Thêm: {tag}',
  appendTag: '{trimmed}, {tag}',
  insufficientCreditsToast: 'Cần {cost} tín dụng, bạn có {balance}',
  deductedToast: 'Đã dùng {cost} tín dụng',
  refinementSubmitted: 'Tôi vừa cải thiện ứng dụng này: {prompt}',
  evolvedToast: 'Ứng dụng của bạn đã được cải thiện',
  resetSuccessToast: 'Ứng dụng đã trở về bản gốc',
  directExecute: 'Làm ngay',
  clearBtn: 'Xóa',
  notedToast:
    'Điều này chưa làm được. Ứng dụng chỉ ghi lại, không tốn tín dụng. Có thể thêm: {features}.',
};

/*
 * Vietnamese strings for the credit usage list, its filter, entry ages, empty state and clearing
 * prompts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_HISTORY_TEXTS } from './en';

/**
 * Nouns take no plural ending, so credits and credit share 'tín dụng'. Both are lowercase to suit
 * a place after a number, while spent starts with a capital as a label of its own.
 */
export const computeHistory: TextsOf<typeof COMPUTE_HISTORY_TEXTS> = {
  title: 'Mức dùng tín dụng',
  allApps: 'Tất cả ứng dụng',
  filter: 'Chỉ xem một ứng dụng',
  defaultApp: 'Ứng dụng',
  appRefine: 'Chỉnh sửa ứng dụng',
  payPerUse: 'Trả theo lượt',
  credits: 'tín dụng',
  credit: 'tín dụng',
  promptPrefix: 'Bạn đã hỏi:',
  justNow: 'Vừa xong',
  minutesAgo: '{count} phút trước',
  hoursAgo: '{count} giờ trước',
  expired: 'Đã hết hạn',
  validUntil: 'Đến {date} ({days} ngày)',
  spent: 'Tín dụng đã dùng',
  refines: 'Lượt chỉnh sửa',
  apps: 'Ứng dụng',
  emptyTitle: 'Chưa dùng tín dụng nào',
  emptyBody: 'Mọi khoản bạn dùng tín dụng sẽ hiện ở đây.',
  clear: 'Xóa',
  clearTitle: 'Xóa toàn bộ danh sách?',
  clearOneTitle: 'Xóa danh sách của {name}?',
  clearBody: 'Danh sách sẽ biến mất khỏi thiết bị này. Số dư của bạn không đổi.',
  prices: 'Trả theo lượt · Xem giá',
};

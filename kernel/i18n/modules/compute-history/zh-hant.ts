/*
 * Traditional Chinese text for the credit usage list and its clearing prompts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_HISTORY_TEXTS } from './en';

/**
 * Credits are called 算力 throughout. Vocabulary differs from the Simplified table as well (應用程式
 * against 应用), so converting characters alone would not reproduce these strings.
 */
export const computeHistory: TextsOf<typeof COMPUTE_HISTORY_TEXTS> = {
  title: '算力明細',
  allApps: '全部應用程式',
  filter: '只看一個應用程式',
  defaultApp: '應用程式',
  appRefine: '改進應用程式',
  payPerUse: '按次計費',
  credits: '算力',
  credit: '算力',
  promptPrefix: '提問：',
  justNow: '剛剛',
  minutesAgo: '{count} 分鐘前',
  hoursAgo: '{count} 小時前',
  expired: '已過期',
  validUntil: '有效期至 {date}（{days} 天）',
  spent: '已用算力',
  refines: '改進應用程式',
  apps: '應用程式',
  emptyTitle: '還沒有使用紀錄',
  emptyBody: '每次消耗算力的操作都會記在這裡。',
  clear: '清除',
  clearTitle: '要清除全部紀錄嗎？',
  clearOneTitle: '要清除「{name}」的紀錄嗎？',
  clearBody: '紀錄只會從這部裝置上刪除，餘額不變。',
  prices: '按次計費 · 查看價格',
};

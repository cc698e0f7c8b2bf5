/*
 * Simplified Chinese text for the credit usage list and its clearing prompts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_HISTORY_TEXTS } from './en';

/**
 * Credits are called 算力 throughout, in both unit keys. The curly quotes around {name} set the
 * inserted name apart and do not clash with the string delimiters.
 */
export const computeHistory: TextsOf<typeof COMPUTE_HISTORY_TEXTS> = {
  title: '算力明细',
  allApps: '全部应用',
  filter: '只看一个应用',
  defaultApp: '应用',
  appRefine: '改进应用',
  payPerUse: '按次计费',
  credits: '算力',
  credit: '算力',
  promptPrefix: '提问：',
  justNow: '刚刚',
  minutesAgo: '{count} 分钟前',
  hoursAgo: '{count} 小时前',
  expired: '已过期',
  validUntil: '有效期至 {date}（{days} 天）',
  spent: '已用算力',
  refines: '改进应用',
  apps: '应用',
  emptyTitle: '还没有使用记录',
  emptyBody: '每次消耗算力的操作都会记在这里。',
  clear: '清空',
  clearTitle: '要清空全部记录吗？',
  clearOneTitle: '要清空“{name}”的记录吗？',
  clearBody: '记录只会从这台设备上删除，余额不变。',
  prices: '按次计费 · 查看价格',
};

/*
 * Traditional Chinese texts for membership plans, prices and renewal; arguments are inserted
 * unchanged, with a space beside the Chinese characters.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MEMBERSHIP_TEXTS } from './en';

export const membership: TextsOf<typeof MEMBERSHIP_TEXTS> = {
  monthly: '月繳',
  yearly: '年繳',
  basic: '標準版',
  basicBody: '創作和探索，馬上就能開始',
  basicFeatures: ['每種創作都可以體驗', '完整瀏覽探索和各個頻道', '收藏和本機紀錄一直跟著你'],
  current: '目前',
  renews: (date: string) => `${date} 續訂`,
  upgrade: '升級',
  switchToYearly: '改為年繳',
  switchToMonthly: '改為月繳',
  changeTier: '換到這個等級',
  saveNote: (amount: string) => `每年省 ${amount}`,
  perMonth: (price: string) => `${price} / 月`,
  // Takes the percentage saved, not a Chinese-style discount rate: 20 means 20% off.
  savePercent: (percent: number) => `省 ${percent}%`,
  yearlyPitch: (amount: string) => `改為年繳，最多可省 ${amount}`,
  tierRetry: '重新確認',
  // An empty date selects "takes effect once the current membership expires".
  starts: (date: string) => (date ? `${date} 開始生效` : '目前會員到期後生效'),
  runsUntil: (tier: string, date: string) => `${tier} 會員 ${date} 到期，到期後可更換。`,
};

/*
 * Simplified Chinese texts for membership plans, prices and renewal; arguments are inserted
 * unchanged, with a space beside the Chinese characters.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MEMBERSHIP_TEXTS } from './en';

export const membership: TextsOf<typeof MEMBERSHIP_TEXTS> = {
  monthly: '按月',
  yearly: '按年',
  basic: '标准版',
  basicBody: '创作和发现，开箱即用',
  basicFeatures: ['每种创作都可以体验', '完整浏览发现和各个频道', '收藏和本机记录一直跟着你'],
  current: '当前',
  renews: (date: string) => `${date} 续期`,
  upgrade: '升级',
  switchToYearly: '改为按年',
  switchToMonthly: '改为按月',
  changeTier: '换到这一档',
  saveNote: (amount: string) => `每年省 ${amount}`,
  perMonth: (price: string) => `${price} / 月`,
  // Takes the percentage saved, not a Chinese-style discount rate: 20 means 20% off.
  savePercent: (percent: number) => `省 ${percent}%`,
  yearlyPitch: (amount: string) => `改为按年，最多可省 ${amount}`,
  tierRetry: '重新确认',
  // An empty date selects "takes effect once the current membership expires".
  starts: (date: string) => (date ? `${date} 开始生效` : '当前会员到期后生效'),
  runsUntil: (tier: string, date: string) => `${tier} 会员 ${date} 到期，到期后可更换。`,
};

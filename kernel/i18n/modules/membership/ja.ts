/*
 * Japanese texts for membership plans, prices and renewal; dates often come first in the sentence,
 * and arguments are inserted unchanged.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MEMBERSHIP_TEXTS } from './en';

export const membership: TextsOf<typeof MEMBERSHIP_TEXTS> = {
  monthly: '月払い',
  yearly: '年払い',
  basic: 'スタンダード',
  basicBody: '作るのも見つけるのも、すぐに始められます',
  basicFeatures: [
    'すべての種類の作成を試せます',
    '「見つける」とチャンネルをすべて閲覧できます',
    'お気に入りと端末の記録を引き継げます',
  ],
  current: '利用中',
  renews: (date: string) => `${date} に更新`,
  upgrade: 'アップグレード',
  switchToYearly: '年払いに変更',
  switchToMonthly: '月払いに変更',
  changeTier: 'このランクに変更',
  // The unit word for "year" precedes the amount, so pass only the money string.
  saveNote: (amount: string) => `年 ${amount} お得`,
  perMonth: (price: string) => `月あたり ${price}`,
  savePercent: (percent: number) => `${percent}% お得`,
  yearlyPitch: (amount: string) => `年払いにすると最大 ${amount} お得`,
  tierRetry: 'もう一度確認',
  // An empty date selects "starts after the current plan" instead of a sentence opening with a
  // particle.
  starts: (date: string) => (date ? `${date} に開始` : '今のプランのあとに開始'),
  runsUntil: (tier: string, date: string) =>
    `${tier} は ${date} まで有効です。そのあと変更できます。`,
};

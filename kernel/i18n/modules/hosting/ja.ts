/*
 * Japanese texts for the hosting choice, held as plain strings whose shape is tied to the English
 * table through types alone.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { HOSTING_TEXTS } from './en';

/**
 * Keep {credits}, {usd} and {balance} in ASCII braces even beside full-width punctuation. The 90%
 * saving and $10 price appear in both recYearlyBadge and private_yearly, and must agree.
 */
export const hosting: TextsOf<typeof HOSTING_TEXTS> = {
  devCost: '作成費用：{credits}クレジット（約{usd}）',
  balance: '残高：{balance}',
  title: '誰が使えますか？',
  planFree: 'ずっと無料',
  planYearly: '1,000クレジット/年',
  planMonthly: '{credits}クレジット/月',
  recFreeBadge: 'おすすめ',
  recYearlyBadge: '90%お得 · 約$10/年',
  plans: {
    shared_free: {
      name: '公開',
      description: 'みんなに公開。自分はずっと無料で、売上の半分をクレジットで受け取れます',
    },
    private_monthly_light: {
      name: '非公開ライト',
      description: '自分だけに表示。処理能力は控えめ',
    },
    private_monthly_standard: {
      name: '非公開スタンダード',
      description: '自分専用。たくさん使っても速い',
    },
    private_monthly_pro: {
      name: '非公開プロ',
      description: '企業向け。AI 専用の処理能力つき',
    },
    private_yearly: {
      name: '非公開専用',
      description: '1年間自分専用。90%お得（約$10/年）で、とても安定',
    },
  },
};

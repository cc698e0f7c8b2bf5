/*
 * Traditional Chinese texts for the hosting choice, held as constant strings and tied to the
 * English table by type only.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { HOSTING_TEXTS } from './en';

/**
 * 算力 has two senses here: the credit unit in devCost, the plan amounts and shared_free, and
 * processing power in private_monthly_light and private_monthly_pro. Replacing it everywhere would
 * change both.
 */
export const hosting: TextsOf<typeof HOSTING_TEXTS> = {
  devCost: '製作費用：{credits} 算力（約 {usd}）',
  balance: '餘額：{balance}',
  title: '誰可以使用？',
  planFree: '永久免費',
  planYearly: '1,000 算力/年',
  planMonthly: '{credits} 算力/月',
  recFreeBadge: '推薦',
  recYearlyBadge: '省 90% · 約 $10/年',
  plans: {
    shared_free: {
      name: '公開共享',
      description: '分享給所有人，自己永久免費，每筆銷售的一半以算力歸你',
    },
    private_monthly_light: {
      name: '私有輕量',
      description: '僅自己可見，算力較小',
    },
    private_monthly_standard: {
      name: '私有標準',
      description: '僅自己使用，用得多也很快',
    },
    private_monthly_pro: {
      name: '私有專業',
      description: '適合企業，配有專屬 AI 算力',
    },
    private_yearly: {
      name: '私有獨享',
      description: '一年獨享，便宜 90%（約 $10/年），穩定可靠',
    },
  },
};

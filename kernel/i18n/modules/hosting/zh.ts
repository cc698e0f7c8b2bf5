/*
 * Simplified Chinese texts for the hosting choice, a static object whose only link to the English
 * table is its type.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { HOSTING_TEXTS } from './en';

/**
 * 算力 means credits after {credits} and in shared_free, but computing power in the light and pro
 * descriptions, so rename the unit case by case. Yearly price text repeats in recYearlyBadge and
 * private_yearly.
 */
export const hosting: TextsOf<typeof HOSTING_TEXTS> = {
  devCost: '制作费用：{credits} 算力（约 {usd}）',
  balance: '余额：{balance}',
  title: '谁可以使用？',
  planFree: '永久免费',
  planYearly: '1,000 算力/年',
  planMonthly: '{credits} 算力/月',
  recFreeBadge: '推荐',
  recYearlyBadge: '省 90% · 约 $10/年',
  plans: {
    shared_free: {
      name: '公开共享',
      description: '分享给所有人，自己永久免费，每笔销售的一半以算力归你',
    },
    private_monthly_light: {
      name: '私有轻量',
      description: '仅自己可见，算力较小',
    },
    private_monthly_standard: {
      name: '私有标准',
      description: '仅自己使用，用得多也很快',
    },
    private_monthly_pro: {
      name: '私有专业',
      description: '适合企业，配有专属 AI 算力',
    },
    private_yearly: {
      name: '私有独享',
      description: '一年独享，便宜 90%（约 $10/年），稳定可靠',
    },
  },
};

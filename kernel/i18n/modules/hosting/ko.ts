/*
 * Korean texts for the hosting choice, from cost and balance lines to five named plans, typed
 * against the English table without loading it.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { HOSTING_TEXTS } from './en';

/**
 * The unit 크레딧 follows {credits} directly, so the string itself decides the spacing. The yearly
 * price is written out twice, in recYearlyBadge and private_yearly; edit both.
 */
export const hosting: TextsOf<typeof HOSTING_TEXTS> = {
  devCost: '제작 비용: {credits}크레딧 (~{usd})',
  balance: '잔액: {balance}',
  title: '누가 쓸 수 있나요?',
  planFree: '평생 무료',
  planYearly: '1,000크레딧/년',
  planMonthly: '{credits}크레딧/월',
  recFreeBadge: '추천',
  recYearlyBadge: '90% 절약 · 약 $10/년',
  plans: {
    shared_free: {
      name: '공개',
      description: '모두에게 공개되고 나는 평생 무료, 판매액의 절반을 크레딧으로 받아요',
    },
    private_monthly_light: {
      name: '비공개 라이트',
      description: '나만 볼 수 있고 처리 능력은 작아요',
    },
    private_monthly_standard: {
      name: '비공개 스탠더드',
      description: '나만 쓰고, 사용이 많아도 빨라요',
    },
    private_monthly_pro: {
      name: '비공개 프로',
      description: '기업용, AI 전용 처리 능력 포함',
    },
    private_yearly: {
      name: '비공개 전용',
      description: '1년 동안 나만 쓰고, 90% 저렴하며(약 $10/년) 아주 안정적이에요',
    },
  },
};

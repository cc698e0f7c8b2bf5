/*
 * Source texts for choosing how a creation is published and hosted. Placeholders carry the
 * creation cost, the balance and the monthly price; the yearly offer is written out in full. Names
 * and descriptions are grouped under one key per plan.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * `planYearly` and `recYearlyBadge` together put 1,000 pts at about $10, so a new yearly price
 * touches both, the `private_yearly` description and each translation.
 */
export const HOSTING_TEXTS = defineTexts('hosting', {
  devCost: 'Dev Cost: {credits} Credits (~{usd})',
  balance: 'Balance: {balance}',
  title: 'Publish & Hosting Mode',
  planFree: 'Lifetime Free',
  planYearly: '1,000 pts/yr',
  planMonthly: '{credits} pts/mo',
  recFreeBadge: 'Recommended',
  recYearlyBadge: 'Save 90% · ~$10/yr',
  plans: {
    shared_free: {
      name: 'Public Shared (Lifetime Free)',
      description:
        'Shared to community, lifetime free for you, and 50% of paid subscriptions rewarded to you in credits',
    },
    private_monthly_light: {
      name: 'Private Light · Monthly',
      description: 'Dedicated private sandbox, only visible to you, light computing power',
    },
    private_monthly_standard: {
      name: 'Private Standard · Monthly',
      description: 'Standard private sandbox, high-concurrency runtime, exclusive use',
    },
    private_monthly_pro: {
      name: 'Private Pro · Monthly',
      description: 'Enterprise private sandbox, dedicated GPU/NPU and gateway',
    },
    private_yearly: {
      name: 'Private Dedicated · Yearly Deal',
      description: 'Yearly pass saves 90% (~$10/year), dedicated private hosting with high SLA',
    },
  },
});

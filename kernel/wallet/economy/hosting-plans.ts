// What a creator is told beforehand. These do not follow the settings of the server.

export const MICROAPP_DEV_CREATION_COST_CREDITS = 50;
/**
 * A fraction, not a percentage. The texts of the shared_free plan below say 50% in words, so they
 * have to change along with it.
 */
export const CREATOR_SHARE_ANNUAL_FEE = 0.5;
/** For views that explain what creators get. @public */
export const CREATOR_SHARE_AI_CALL = 0.1;
/** For forms that set a price. @public */
export const APP_ANNUAL_PRICE_MIN_CREDITS = 100;
/**
 * In credits, as the minimum above is: 1000 are 10 dollars at the built-in rate of 100 credits per
 * dollar.
 */
export const APP_ANNUAL_PRICE_REVIEW_THRESHOLD_CREDITS = 1000;

/**
 * The price in credits is for one whole period: 1000 with 'yearly' is paid for the year, not for
 * each month. Each plan carries its texts in both languages itself, so a new one needs all four.
 */
export interface HostingPlan {
  id: string;
  nameZh: string;
  nameEn: string;
  credits: number;
  period: 'lifetime' | 'monthly' | 'yearly';
  isPublicShared: boolean;
  descriptionZh: string;
  descriptionEn: string;
}

/**
 * The descriptions repeat numbers that nothing works out from the credits. In private_yearly, 1000
 * credits are the 10 dollars of its text at 100 credits per dollar, and against twelve months of
 * private_monthly_pro (12 × 1000 = 12,000) they are about 92% less, which the text gives as 90%.
 * Whoever changes a price has to change the words in both languages too.
 */
export const PRIVATE_HOSTING_PLANS: readonly HostingPlan[] = [
  {
    id: 'shared_free',
    nameZh: '公开共享（永久免费）',
    nameEn: 'Public Shared (Lifetime Free)',
    credits: 0,
    period: 'lifetime',
    isPublicShared: true,
    descriptionZh: '分享到社区，自己永久免费，付费订阅的 50% 以算力奖励给你',
    descriptionEn:
      'Shared to community, lifetime free for you, and 50% of paid subscriptions rewarded to you in credits',
  },
  {
    id: 'private_monthly_light',
    nameZh: '私有轻量 · 月付',
    nameEn: 'Private Light · Monthly',
    credits: 100,
    period: 'monthly',
    isPublicShared: false,
    descriptionZh: '专属私有空间，仅自己可见，轻量算力',
    descriptionEn: 'Dedicated private sandbox, only visible to you, light computing power',
  },
  {
    id: 'private_monthly_standard',
    nameZh: '私有标准 · 月付',
    nameEn: 'Private Standard · Monthly',
    credits: 500,
    period: 'monthly',
    isPublicShared: false,
    descriptionZh: '标准私有空间，高并发运行，独享使用',
    descriptionEn: 'Standard private sandbox, high-concurrency runtime, exclusive use',
  },
  {
    id: 'private_monthly_pro',
    nameZh: '私有专业 · 月付',
    nameEn: 'Private Pro · Monthly',
    credits: 1000,
    period: 'monthly',
    isPublicShared: false,
    descriptionZh: '企业级私有空间，专属 GPU/NPU 与网关',
    descriptionEn: 'Enterprise private sandbox, dedicated GPU/NPU and gateway',
  },
  {
    id: 'private_yearly',
    nameZh: '私有独享 · 年付（超值）',
    nameEn: 'Private Exclusive · Yearly (Super Value)',
    credits: 1000,
    period: 'yearly',
    isPublicShared: false,
    descriptionZh: '年卡节省 90%（约 10 美元/年），专属私有托管，高可用保障',
    descriptionEn: 'Yearly pass saves 90% (~$10/year), dedicated private hosting with high SLA',
  },
];

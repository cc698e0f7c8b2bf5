/*
 * Simplified Chinese labels for the list of bought apps and cloud services, with brace tokens
 * where values belong.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MY_SUBSCRIPTIONS_TEXTS } from './en';

/**
 * The day token keeps a space on each side, so 12 gives 剩 12 天, while the full-width colons take
 * none.
 */
export const mySubscriptions: TextsOf<typeof MY_SUBSCRIPTIONS_TEXTS> = {
  sheetTitle: '我的订阅',
  subscriptionsBtn: '订阅',
  emptyTitle: '还没有购买应用或服务',
  emptyHint: '在应用中心用算力购买应用或云服务，它们会列在这里',
  daysRemaining: '剩 {days} 天',
  expiresAt: '到期：{date}',
  paidAmount: '已付：{credits} 算力',
  openApp: '打开应用',
  serviceLabels: {
    annual: '年度使用权',
    customDomain: '自定义域名与 CDN',
    vectorStorage: '知识库扩容',
    dedicatedRuntime: '专属运行空间',
    cloudSnapshot: '云端快照',
    spotlightPin: '首页推荐位',
    sourceExport: '源码导出',
    defaultService: '云服务',
  },
};

/*
 * Traditional Chinese labels for the list of bought apps and cloud services, with brace tokens
 * where values belong.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MY_SUBSCRIPTIONS_TEXTS } from './en';

/**
 * The colons are full-width and bring their own spacing, so no space follows them. With 50 credits
 * the line reads 已付：50 算力.
 */
export const mySubscriptions: TextsOf<typeof MY_SUBSCRIPTIONS_TEXTS> = {
  sheetTitle: '我的訂閱',
  subscriptionsBtn: '訂閱',
  emptyTitle: '還沒有訂閱',
  emptyHint: '在應用中心用算力購買應用程式或雲端服務，它們會列在這裡',
  daysRemaining: '剩 {days} 天',
  expiresAt: '到期：{date}',
  paidAmount: '已付：{credits} 算力',
  openApp: '開啟應用程式',
  serviceLabels: {
    annual: '年度使用權',
    customDomain: '自訂網域與 CDN',
    vectorStorage: '知識庫擴容',
    dedicatedRuntime: '專屬執行空間',
    cloudSnapshot: '雲端快照',
    spotlightPin: '首頁推薦位',
    sourceExport: '原始碼匯出',
    defaultService: '雲端服務',
  },
};

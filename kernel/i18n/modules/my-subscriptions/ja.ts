/*
 * Japanese labels for the list of bought apps and cloud services, with brace tokens where values
 * belong.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MY_SUBSCRIPTIONS_TEXTS } from './en';

/**
 * The day token touches the text on both sides, so 12 gives 残り12日. The credit token has a space
 * before its unit.
 */
export const mySubscriptions: TextsOf<typeof MY_SUBSCRIPTIONS_TEXTS> = {
  sheetTitle: '利用中のサブスクリプション',
  subscriptionsBtn: 'サブスク',
  emptyTitle: '購入したアプリやサービスはありません',
  emptyHint: 'アプリセンターでアプリやクラウドサービスを購入すると、ここに並びます',
  daysRemaining: '残り{days}日',
  expiresAt: '期限：{date}',
  paidAmount: '支払い：{credits} クレジット',
  openApp: 'アプリを開く',
  serviceLabels: {
    annual: '年間ライセンス',
    customDomain: '独自ドメインと CDN',
    vectorStorage: 'ナレッジ容量の追加',
    dedicatedRuntime: '専用の実行環境',
    cloudSnapshot: 'クラウドスナップショット',
    spotlightPin: 'おすすめ枠',
    sourceExport: 'ソースコードの書き出し',
    defaultService: 'クラウドサービス',
  },
};

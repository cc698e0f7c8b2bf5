/*
 * Holds the Japanese texts for the cloud services sheet, arranged under the same keys as the
 * English table. The link between the two is a compile-time type, so this object stands alone at
 * runtime.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CLOUD_SERVICES_TEXTS } from './en';

/**
 * The period texts begin with a slash and are meant to follow an amount directly: 50 with
 * period.yearly reads "50/年". The 7 days appear in period.days and in both spotlight_pin texts, so
 * these change together.
 */
export const cloudServices: TextsOf<typeof CLOUD_SERVICES_TEXTS> = {
  sheetTitle: 'クラウドサービス',
  availableBalance: '利用可能な残高',
  discountTag: '会員価格',
  btnOrder: '注文',
  btnOrdering: '注文中…',
  confirmTitle: 'このサービスを注文しますか？',
  confirmBody: '「{app}」の{service}は {cost} クレジットです。',
  ordered: '{service}を注文しました',
  orderFailed: '注文できませんでした。しばらくしてからお試しください',
  period: {
    yearly: '/年',
    monthly: '/月',
    days: '/7日間',
    per_use: '/回',
  },
  services: {
    custom_domain: {
      title: '独自ドメインと CDN',
      desc: '自分のドメインを使えます。専用の証明書と高速配信付き',
    },
    vector_storage: {
      title: 'ナレッジ容量 100 MB',
      desc: 'PDF や文書のナレッジベースの容量を増やします',
    },
    dedicated_runtime: {
      title: '専用の高速実行環境',
      desc: '待ち時間なしですぐに起動します',
    },
    cloud_snapshot: {
      title: 'スナップショットと同期',
      desc: '暗号化バックアップを端末間で同期し、いつでも元に戻せます',
    },
    spotlight_pin: {
      title: 'おすすめ枠（7日間）',
      desc: 'アプリセンターのトップに7日間表示されます',
    },
    source_export: {
      title: 'ソースとコンテナの書き出し',
      desc: 'Web のソースコードと Docker コンテナを書き出します',
    },
  },
};

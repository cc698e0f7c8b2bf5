/*
 * Holds the Traditional Chinese texts for the cloud services sheet, using the English table as a
 * compile-time model for its keys.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CLOUD_SERVICES_TEXTS } from './en';

/**
 * The confirmation names the app first and the service second, the reverse of English, which works
 * because slots go by name. Quotation marks are the corner brackets 「」 here, unlike the curled
 * ones in the Simplified table.
 */
export const cloudServices: TextsOf<typeof CLOUD_SERVICES_TEXTS> = {
  sheetTitle: '雲端服務',
  availableBalance: '可用餘額',
  discountTag: '會員價',
  btnOrder: '訂購',
  btnOrdering: '正在訂購…',
  confirmTitle: '訂購這項服務？',
  confirmBody: '為「{app}」訂購{service}，需要 {cost} 算力。',
  ordered: '已訂購{service}',
  orderFailed: '沒有訂購成功，請稍後再試',
  period: {
    yearly: '每年',
    monthly: '每月',
    days: '7 天',
    per_use: '每次',
  },
  services: {
    custom_domain: {
      title: '自訂網域與 CDN',
      desc: '綁定自己的網域，含專屬憑證和全球加速',
    },
    vector_storage: {
      title: '知識庫空間 100 MB',
      desc: '為你的 PDF 和文件知識庫增加空間',
    },
    dedicated_runtime: {
      title: '專屬高速執行空間',
      desc: '應用程式隨開隨用，無需排隊等待啟動',
    },
    cloud_snapshot: {
      title: '雲端快照與多裝置同步',
      desc: '加密備份，多裝置同步，可隨時復原到之前的版本',
    },
    spotlight_pin: {
      title: '應用中心推薦位（7 天）',
      desc: '在應用中心首頁展示 7 天，讓更多人看到',
    },
    source_export: {
      title: '原始碼與容器匯出',
      desc: '匯出完整的網頁原始碼和 Docker 容器套件',
    },
  },
};

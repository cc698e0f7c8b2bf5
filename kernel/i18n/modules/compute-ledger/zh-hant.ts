/*
 * Traditional Chinese labels for the recent credit activity list.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_LEDGER_TEXTS } from './en';

/**
 * Some terms differ from the Simplified table in wording, not just script, such as 儲值 for a
 * top-up.
 */
export const computeLedger: TextsOf<typeof COMPUTE_LEDGER_TEXTS> = {
  headerTitle: '最近的算力明細',
  loading: '載入中…',
  empty: '還沒有紀錄',
  sceneImage: '圖片創作',
  sceneMusic: '音樂創作',
  sceneComic: '漫畫創作',
  sceneChat: '助理對話',
  sceneRecharge: '儲值',
  sceneVipBonus: '會員贈送',
  kindDebit: '算力消耗',
  kindCredit: '算力入帳',
  defaultTitle: '算力異動',
  pointsUnit: '算力',
};

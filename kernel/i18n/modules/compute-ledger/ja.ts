/*
 * Japanese labels for the recent credit activity list.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_LEDGER_TEXTS } from './en';

/**
 * defaultTitle uses 増減, which covers both increase and decrease, so it fits an entry of either
 * kind.
 */
export const computeLedger: TextsOf<typeof COMPUTE_LEDGER_TEXTS> = {
  headerTitle: '最近のクレジット履歴',
  loading: '読み込み中…',
  empty: '履歴はまだありません',
  sceneImage: '画像の作成',
  sceneMusic: '音楽の作成',
  sceneComic: 'マンガの作成',
  sceneChat: 'アシスタントとの会話',
  sceneRecharge: 'チャージ',
  sceneVipBonus: '会員ボーナス',
  kindDebit: 'クレジットの利用',
  kindCredit: 'クレジットの追加',
  defaultTitle: 'クレジットの増減',
  pointsUnit: 'クレジット',
};

/*
 * Simplified Chinese labels for the recent credit activity list.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_LEDGER_TEXTS } from './en';

/**
 * 消耗 marks credits spent and 到账 credits received, while 变动 in defaultTitle covers both.
 */
export const computeLedger: TextsOf<typeof COMPUTE_LEDGER_TEXTS> = {
  headerTitle: '最近的算力明细',
  loading: '加载中…',
  empty: '还没有记录',
  sceneImage: '图片创作',
  sceneMusic: '音乐创作',
  sceneComic: '漫画创作',
  sceneChat: '助理对话',
  sceneRecharge: '充值',
  sceneVipBonus: '会员赠送',
  kindDebit: '算力消耗',
  kindCredit: '算力到账',
  defaultTitle: '算力变动',
  pointsUnit: '算力',
};

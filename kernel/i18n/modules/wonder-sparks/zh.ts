/*
 * Simplified Chinese labels and toasts for the daily ideas, covering routes, creation and the
 * backpack.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_SPARKS_TEXTS } from './en';

/**
 * Both toastSeeded and capsuleToastLaunched name 创作 as the destination, matching the wording of
 * routeCreate.
 */
export const wonderSparks: TextsOf<typeof WONDER_SPARKS_TEXTS> = {
  routeCreate: '去创作',
  routeDiscover: '逛逛发现',
  routeInsights: '看简报',
  routeMarket: '打开应用',
  brief: '详情',
  toastSeeded: '灵感已放进创作，改一改就能开始',
  keep: '收下',
  kept: '已在背包',
  toastKept: '已收进灵感背包',
  toastReleased: '已放回',
  undo: '撤销',
  almanacTitle: '今日灵感',
  almanacSub: '今天的三个，第一个在奇妙页首',
  almanacMore: '换一批',
  almanacSheetSub: '选一条路走',
  capsuleToastLaunched: '方案已送到创作',
  tooLong: '提示词太长，灵感背包放不下',
};

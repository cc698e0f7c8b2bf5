/*
 * Traditional Chinese labels and toasts for the daily ideas, covering routes, creation and the
 * backpack.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_SPARKS_TEXTS } from './en';

/**
 * toastReleased says only "put back", so the backpack (背包) is named in kept, toastKept and
 * tooLong.
 */
export const wonderSparks: TextsOf<typeof WONDER_SPARKS_TEXTS> = {
  routeCreate: '去創作',
  routeDiscover: '逛逛探索',
  routeInsights: '看快訊',
  routeMarket: '開啟應用程式',
  brief: '詳情',
  toastSeeded: '靈感已放進創作，改一改就能開始',
  keep: '收下',
  kept: '已在背包',
  toastKept: '已收進靈感背包',
  toastReleased: '已放回',
  undo: '復原',
  almanacTitle: '今日靈感',
  almanacSub: '今天的三個，第一個在奇想頁首',
  almanacMore: '換一批',
  almanacSheetSub: '選一條路走',
  capsuleToastLaunched: '方案已送到創作',
  tooLong: '提示詞太長，靈感背包放不下',
};

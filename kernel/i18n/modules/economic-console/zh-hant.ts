/*
 * Traditional Chinese labels and toast messages for the console that adjusts REZA values, typed
 * after the English texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ECONOMIC_CONSOLE_TEXTS } from './en';

/**
 * The count 26 is written out in subtitle and again in categories.all; keep the two equal.
 */
export const economicConsole: TextsOf<typeof ECONOMIC_CONSOLE_TEXTS> = {
  title: 'REZA 經濟控制台',
  subtitle: '即時調整 REZA 參數（26 項）',
  categories: {
    all: '全部參數 (26)',
    dev_fee: '開發與定價',
    creator_share: '收益分成',
    cloud_service: '雲端服務',
    lifecycle: '期限與到期',
    vip_privilege: '會員權益',
  },
  enterNewValue: '輸入新值…',
  cancel: '取消',
  save: '儲存',
  tune: '調整',
  toastInvalidNumber: '請輸入有效的數字',
  toastInvalidJson: 'JSON 格式無效',
  toastSuccess: '參數已更新並儲存',
  toastFailed: '更新失敗',
};

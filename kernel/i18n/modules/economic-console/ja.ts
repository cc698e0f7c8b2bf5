/*
 * Supplies the Japanese wording for the console that edits REZA values by category.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ECONOMIC_CONSOLE_TEXTS } from './en';

/**
 * The count appears as "26項目" in subtitle and "(26)" in categories.all; both are fixed text and
 * need the same edit.
 */
export const economicConsole: TextsOf<typeof ECONOMIC_CONSOLE_TEXTS> = {
  title: 'REZA 経済コンソール',
  subtitle: 'REZA の値をリアルタイムで調整（26項目）',
  categories: {
    all: 'すべての値 (26)',
    dev_fee: '開発と価格',
    creator_share: '収益分配',
    cloud_service: 'クラウドサービス',
    lifecycle: '期間と期限',
    vip_privilege: 'VIP 特典',
  },
  enterNewValue: '新しい値を入力…',
  cancel: 'キャンセル',
  save: '保存',
  tune: '調整',
  toastInvalidNumber: '正しい数値を入力してください',
  toastInvalidJson: 'JSON の形式が正しくありません',
  toastSuccess: '値を変更して保存しました',
  toastFailed: '変更できませんでした',
};

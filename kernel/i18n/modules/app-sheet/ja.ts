/*
 * Japanese wording for buying an app with credits; the shortage text puts the balance in
 * full-width parentheses.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_SHEET_TEXTS } from './en';

export const appSheet: TextsOf<typeof APP_SHEET_TEXTS> = {
  buy: '{credits} クレジットで購入',
  buyNote: '1年間使えます',
  insufficientCredits: '{required} クレジット必要です（残高 {balance}）',
  unlockedSuccess: '{credits} クレジットで購入しました',
  buyFailed: '購入できませんでした。しばらくしてからお試しください',
  bought: '購入済み',
  ownApp: 'あなたのアプリ',
};

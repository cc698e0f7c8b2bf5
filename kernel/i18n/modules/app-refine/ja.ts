/*
 * Japanese wording for improving an app in exchange for credits, covering the request, its price,
 * the outcome and the way back.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_REFINE_TEXTS } from './en';

/**
 * appendTag joins its slots with 、 and the lead-ins use the full-width ：. notedToast ends on
 * {features} without a closing 。, so the list is the last thing shown.
 */
export const appRefine: TextsOf<typeof APP_REFINE_TEXTS> = {
  currentApp: 'このアプリ',
  ownerBadge: '自分のアプリ',
  balance: '{credits} クレジット',
  placeholder: 'どう良くしたいですか？',
  submitBtn: '{cost} クレジットで改良する',
  resetBtn: '元に戻す',
  resetA11y: '元のアプリに戻す',
  defaultPrompt: 'モダンなデザインと AI のコツを追加',
  addTag: '追加：{tag}',
  appendTag: '{trimmed}、{tag}',
  insufficientCreditsToast: '{cost} クレジット必要です（残高 {balance}）',
  deductedToast: '{cost} クレジットを使いました',
  refinementSubmitted: 'このアプリを改良しました：{prompt}',
  evolvedToast: 'アプリを改良しました',
  resetSuccessToast: '元のアプリに戻しました',
  directExecute: '今すぐ実行',
  clearBtn: '消去',
  notedToast:
    'まだ作れない内容なので、アプリにメモだけしました。クレジットは使っていません。追加できるもの：{features}',
};

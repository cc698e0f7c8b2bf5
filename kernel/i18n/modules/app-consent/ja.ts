/*
 * Japanese consent wording for app requests, link-driven steps and reminder timing, matched by key
 * to the English table.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_CONSENT_TEXTS } from './en';

/**
 * Names and typed text sit in 「」 brackets. The onTimeWhy text promises a delay of at most one hour
 * and a settings screen opening next, so it must match that flow.
 */
export const appConsent: TextsOf<typeof APP_CONSENT_TEXTS> = {
  microphone: '「{app}」がマイクを使おうとしています',
  camera: '「{app}」がカメラを使おうとしています',
  location: '「{app}」が位置情報を使おうとしています',
  clipboard: '「{app}」がコピーした内容を読もうとしています',
  credits: '「{app}」がクレジットを使おうとしています',
  onlyOnce: '許可すると、このアプリについては次から確認しません。',
  allow: '許可',
  deny: '許可しない',
  linkTask: 'リンクに「{app}」を操作させますか？',
  typeStep: '「{text}」と入力',
  tapStep: '「{name}」をタップ',
  useStep: '「{name}」を操作',
  placeStep: 'ページ上の一点をタップ',
  notifications: '「{app}」がリマインダーを送ろうとしています',
  onTime: 'リマインダーを時間どおりに受け取りますか？',
  onTimeWhy: '許可しないと、最大1時間遅れることがあります。次に開く設定画面で許可してください。',
};

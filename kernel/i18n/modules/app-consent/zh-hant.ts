/*
 * Traditional Chinese consent wording for app requests, link-driven steps and reminder timing.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_CONSENT_TEXTS } from './en';

/**
 * Credits are called 算力, literally computing power, so other strings about them should use that
 * word. Quotes are 「」, unlike the Simplified table.
 */
export const appConsent: TextsOf<typeof APP_CONSENT_TEXTS> = {
  microphone: '「{app}」想使用麥克風',
  camera: '「{app}」想使用相機',
  location: '「{app}」想取得你的位置',
  clipboard: '「{app}」想讀取你複製的內容',
  credits: '「{app}」想使用你的算力',
  onlyOnce: '允許後，這個應用程式不會再次詢問。',
  allow: '允許',
  deny: '不允許',
  linkTask: '要讓連結替你操作「{app}」嗎？',
  typeStep: '輸入「{text}」',
  tapStep: '點按「{name}」',
  useStep: '操作「{name}」',
  placeStep: '點按頁面上的某處',
  notifications: '「{app}」想傳送提醒給你',
  onTime: '要讓提醒準時響起嗎？',
  onTimeWhy: '否則提醒最多可能晚一小時。請在接下來開啟的設定中允許。',
};

/*
 * Traditional Chinese consent prompt; its wording differs from Simplified Chinese beyond the
 * characters.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { AI_CONSENT_TEXTS } from './en';

export const aiConsent: TextsOf<typeof AI_CONSENT_TEXTS> = {
  title: '傳送給 AI？',
  body: '你已關閉與 AI 服務分享內容。若要取得回覆，AI 需要讀取這則訊息。',
  agree: '同意並傳送',
};

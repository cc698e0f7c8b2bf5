/*
 * Japanese text asking permission to send a message while AI sharing is off.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { AI_CONSENT_TEXTS } from './en';

export const aiConsent: TextsOf<typeof AI_CONSENT_TEXTS> = {
  title: 'AI に送信しますか？',
  body: 'AI サービスとの共有はオフになっています。回答するには、AI がメッセージを読む必要があります。',
  agree: '同意して送信',
};

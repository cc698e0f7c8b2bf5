/*
 * Turkish consent prompt in the informal second person, explaining why the AI service needs to
 * read the message.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { AI_CONSENT_TEXTS } from './en';

export const aiConsent: TextsOf<typeof AI_CONSENT_TEXTS> = {
  title: 'Yapay zekâya gönderilsin mi?',
  body: 'Yapay zekâ hizmetiyle paylaşımı kapattın. Yanıtlamak için mesajını okuması gerekiyor.',
  agree: 'Kabul et ve gönder',
};

/*
 * Indonesian texts of the AI consent question, which explains that the AI must read the message to
 * answer.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { AI_CONSENT_TEXTS } from './en';

export const aiConsent: TextsOf<typeof AI_CONSENT_TEXTS> = {
  title: 'Kirim ke AI?',
  body: 'Kamu menonaktifkan berbagi dengan layanan AI. Untuk menjawab, AI perlu membaca pesanmu.',
  agree: 'Setuju dan kirim',
};

import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { AI_CONSENT_TEXTS } from './en';

export const aiConsent: TextsOf<typeof AI_CONSENT_TEXTS> = {
  title: 'Kirim ke AI?',
  body: 'Anda menonaktifkan berbagi dengan layanan AI. Untuk menjawab, AI perlu membaca pesan Anda.',
  agree: 'Setuju dan kirim',
};

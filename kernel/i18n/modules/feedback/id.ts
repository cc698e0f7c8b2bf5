/*
 * Indonesian feedback texts, using the polite "Anda" in messages.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FEEDBACK_TEXTS } from './en';

export const feedback: TextsOf<typeof FEEDBACK_TEXTS> = {
  categories: { improve: 'Ide', bug: 'Masalah', ux: 'Kemudahan', other: 'Lainnya' },
  retryKept: 'Masukan Anda belum terkirim. Disimpan sebagai draf.',
  submittedNotYours: 'Masukan Anda dikirim dari akun sebelumnya',
  // For "A12" the message ends in "Referensi Anda: A12".
  successToast: (reference: string) => `Terima kasih! Referensi Anda: ${reference}`,
  // "disalin" reports a finished copy that this function does not perform.
  successToastCopied: (reference: string) => `Terima kasih! Referensi ${reference} disalin`,
};

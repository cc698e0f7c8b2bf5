/*
 * Turkish feedback texts, addressing the user in the polite plural.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FEEDBACK_TEXTS } from './en';

export const feedback: TextsOf<typeof FEEDBACK_TEXTS> = {
  categories: { improve: 'Fikir', bug: 'Sorun', ux: 'Kullanım kolaylığı', other: 'Diğer' },
  retryKept: 'Geri bildiriminiz gönderilemedi. Taslak olarak saklandı.',
  submittedNotYours: 'Geri bildiriminiz önceki hesaptan gönderildi',
  // The colon keeps the reference free of Turkish endings.
  successToast: (reference: string) => `Teşekkürler! Referansınız: ${reference}`,
  // The ending goes on "referansı" instead of the value, so any reference fits.
  successToastCopied: (reference: string) => `Teşekkürler! ${reference} referansı kopyalandı`,
};

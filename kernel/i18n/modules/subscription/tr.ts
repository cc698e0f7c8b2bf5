/*
 * Supplies the Turkish subscription texts, using the informal "you" throughout, including the
 * warning that deleting the account leaves the store subscription running.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SUBSCRIPTION_TEXTS } from './en';

export const subscription: TextsOf<typeof SUBSCRIPTION_TEXTS> = {
  manage: 'Aboneliği yönet',
  manageHint: 'Mağazada değiştir veya iptal et',
  manageFailed: 'Aboneliğin bu cihazın mağazasında değil. Satın aldığın yerden yönet',
  manageFailedCopied: 'Mağaza açılmadı. Adresi kopyalandı, tarayıcıda aç',
  // The address sits mid-sentence because "adresine git" must follow it, unlike the languages that
  // end with it.
  manageFailedAt: (address: string) => `Mağaza açılmadı. ${address} adresine git`,
  cancelFirst: 'Önce aboneliği iptal et',
  deleteKeepsSubscription:
    'Hesabını silmek mağazadaki aboneliği bitirmez. Oradan iptal etmezsen ödemeye devam edersin.',
};

/*
 * Indonesian benefits texts in the informal -mu form; a failed check is worded as not yet
 * confirmed, not as having no tier.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { BENEFITS_TEXTS } from './en';

export const benefits: TextsOf<typeof BENEFITS_TEXTS> = {
  title: 'Keuntungan keanggotaan',
  tierPending: 'Memeriksa tingkat keanggotaanmu',
  tierUnreached: 'Tingkat keanggotaanmu belum bisa dipastikan',
  tierRetryUnreached:
    'Tingkat keanggotaanmu masih belum bisa dipastikan. Tunggu sebentar, lalu coba lagi',
};

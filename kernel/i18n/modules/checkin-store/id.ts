/*
 * Indonesian messages that separate a failed check-in, worth retrying, from one already done
 * today.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CHECKIN_STORE_TEXTS } from './en';

export const checkinStore: TextsOf<typeof CHECKIN_STORE_TEXTS> = {
  cloudRequired: 'Check-in gagal. Periksa koneksimu, lalu coba lagi.',
  alreadyCheckedOther: 'Kamu sudah check-in hari ini, mungkin di perangkat lain',
};

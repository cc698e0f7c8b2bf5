/*
 * Indonesian texts for a balance, the rate per use and the uses left.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FUEL_TEXTS } from './en';

/**
 * `more` drops the "kali" that ends `runsAvailable`, which makes it the shorter form.
 */
export const fuel: TextsOf<typeof FUEL_TEXTS> = {
  title: 'Rincian {unit}',
  subtitle: 'Tarif dan sisa pemakaian tiap jenis',
  currentBalance: 'Saldo {unit} saat ini',
  costPerRun: '{cost} {unit} sekali pakai',
  runsAvailable: 'Cukup untuk {count} kali',
  signInToCreate: 'Masuk untuk berkreasi',
  runAvailable: 'Cukup untuk 1 kali',
  left: 'Sisa {count}',
  more: 'Cukup untuk {count}',
};

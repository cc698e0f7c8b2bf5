/*
 * Indonesian texts for choosing who may use a creation and at what hosting cost, with five plans
 * that each carry a name and a description. It is plain data, and both imports are type-only, so
 * nothing from the English file is loaded at run time.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { HOSTING_TEXTS } from './en';

/**
 * Slots such as {credits} are literal text here and must keep their spelling. The ~$10 price sits
 * in both recYearlyBadge and private_yearly, so change them together.
 */
export const hosting: TextsOf<typeof HOSTING_TEXTS> = {
  devCost: 'Biaya pembuatan: {credits} kredit (~{usd})',
  balance: 'Saldo: {balance}',
  title: 'Siapa yang boleh memakai?',
  planFree: 'Gratis selamanya',
  planYearly: '1,000 kredit/tahun',
  planMonthly: '{credits} kredit/bulan',
  recFreeBadge: 'Disarankan',
  recYearlyBadge: 'Hemat 90% · ~$10/tahun',
  plans: {
    shared_free: {
      name: 'Publik',
      description:
        'Terbuka untuk semua, gratis selamanya untukmu, dan separuh tiap penjualan jadi kreditmu',
    },
    private_monthly_light: {
      name: 'Pribadi ringan',
      description: 'Hanya kamu yang melihat, dengan daya komputasi kecil',
    },
    private_monthly_standard: {
      name: 'Pribadi standar',
      description: 'Hanya untukmu, tetap cepat saat ramai',
    },
    private_monthly_pro: {
      name: 'Pribadi pro',
      description: 'Untuk perusahaan, dengan daya khusus untuk AI',
    },
    private_yearly: {
      name: 'Pribadi eksklusif',
      description: 'Setahun hanya untukmu, 90% lebih murah (~$10/tahun) dan sangat andal',
    },
  },
};

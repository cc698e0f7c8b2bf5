/*
 * Indonesian wording for improving an app in exchange for credits, from the request and its price
 * to the result or a return to the original.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_REFINE_TEXTS } from './en';

/**
 * insufficientCreditsToast needs two values, and swapping them reverses its meaning. With cost 30
 * and balance 12 it reads: Perlu 30 kredit, kamu punya 12. The separate `balance` text uses
 * {credits} instead.
 */
export const appRefine: TextsOf<typeof APP_REFINE_TEXTS> = {
  currentApp: 'Aplikasi ini',
  ownerBadge: 'Milikmu',
  balance: '{credits} kredit',
  placeholder: 'Apa yang bisa dibuat lebih baik?',
  submitBtn: 'Sempurnakan dengan {cost} kredit',
  resetBtn: 'Versi asli',
  resetA11y: 'Kembali ke aplikasi asli',
  defaultPrompt: 'Tampilan modern dan tips AI',
  addTag: 'Tambahkan: {tag}',
  appendTag: '{trimmed}, {tag}',
  insufficientCreditsToast: 'Perlu {cost} kredit, kamu punya {balance}',
  deductedToast: '{cost} kredit terpakai',
  refinementSubmitted: 'Aku baru saja menyempurnakan aplikasi ini: {prompt}',
  evolvedToast: 'Aplikasimu sudah disempurnakan',
  resetSuccessToast: 'Aplikasi kembali ke versi asli',
  directExecute: 'Lakukan sekarang',
  clearBtn: 'Hapus',
  notedToast:
    'Itu belum bisa dibuat. Hanya dicatat di aplikasi, tanpa biaya. Yang bisa ditambahkan: {features}.',
};

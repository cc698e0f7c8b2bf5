/*
 * Indonesian labels and toasts for the daily ideas, from opening a route to filling the input box
 * or the idea pouch.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_SPARKS_TEXTS } from './en';

/**
 * almanacSub states the count ("Tiga") and quotes a section name, “Keajaiban”, so it goes stale if
 * either changes elsewhere.
 */
export const wonderSparks: TextsOf<typeof WONDER_SPARKS_TEXTS> = {
  routeCreate: 'Mulai membuat',
  routeDiscover: 'Lihat-lihat',
  routeInsights: 'Baca ringkasan',
  routeMarket: 'Buka aplikasi',
  brief: 'Idenya',
  toastSeeded: 'Ide sudah ada di kotak input. Ubah lalu mulai',
  keep: 'Simpan',
  kept: 'Di kantong',
  toastKept: 'Disimpan di kantong ide',
  toastReleased: 'Dikeluarkan dari kantong',
  undo: 'Urungkan',
  almanacTitle: 'Ide hari ini',
  almanacSub: 'Tiga untuk hari ini; yang pertama ada di “Keajaiban”',
  almanacMore: 'Ide lain',
  almanacSheetSub: 'Pilih jalanmu',
  capsuleToastLaunched: 'Rencana sudah ada di kotak input',
  tooLong: 'Prompt ini terlalu panjang untuk kantong ide',
};

/*
 * Indonesian labels for the list of bought apps and cloud services, with brace tokens where values
 * belong.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MY_SUBSCRIPTIONS_TEXTS } from './en';

/**
 * Nouns do not change after a number, so one string covers any count: 1 gives Sisa 1 hari and 12
 * gives Sisa 12 hari. Token names stay in English.
 */
export const mySubscriptions: TextsOf<typeof MY_SUBSCRIPTIONS_TEXTS> = {
  sheetTitle: 'Langganan saya',
  subscriptionsBtn: 'Langganan',
  emptyTitle: 'Tidak ada langganan aktif',
  emptyHint:
    'Beli aplikasi atau layanan cloud dengan kredit di Pusat Aplikasi, lalu muncul di sini',
  daysRemaining: 'Sisa {days} hari',
  expiresAt: 'Berakhir: {date}',
  paidAmount: 'Dibayar: {credits} kredit',
  openApp: 'Buka aplikasi',
  serviceLabels: {
    annual: 'Lisensi tahunan',
    customDomain: 'Domain sendiri dan CDN',
    vectorStorage: 'Tambahan basis pengetahuan',
    dedicatedRuntime: 'Lingkungan khusus',
    cloudSnapshot: 'Cadangan cloud',
    spotlightPin: 'Tempat unggulan',
    sourceExport: 'Ekspor kode sumber',
    defaultService: 'Layanan cloud',
  },
};

/*
 * Indonesian wording for suggested apps: headings for the list, reasons for single entries, tags
 * for the source and a reply when no app was found.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_PICKS_TEXTS } from './en';

/**
 * The assistant speaks as aku and addresses the user as kamu, also in joined forms such as kucari
 * and permintaanmu, so a formal Anda would clash. In domainSceneReason the possessive milikmu
 * stands after the quoted {area}, which keeps the suffix off the inserted text.
 */
export const appPicks: TextsOf<typeof APP_PICKS_TEXTS> = {
  labels: {
    featured: 'Pilihan Cerdas',
    searchMatch: 'Pencarian Terkini',
    frequentlyUsed: 'Sering Digunakan',
    myCreation: 'Kreasi Saya',
    defaultSubtitle: 'Aplikasi Mikro Unggulan',
  },
  featuredDefault: 'Pilihan unggulan, siap dipakai',
  hotFeatured: 'Layak dilihat juga',
  promptSummary: 'Dipilih untuk permintaanmu:',
  searchSummary: 'Berdasarkan pencarian terakhirmu:',
  recentsSummary: 'Berdasarkan aplikasi yang sering kamu pakai:',
  featuredSummary: 'Aplikasi yang layak dicoba, siap dibuka:',
  empty:
    'Aku tidak menemukan aplikasi untuk itu. Ceritakan apa yang ingin kamu lakukan, nanti kucari lagi.',
  header: 'Aplikasi untukmu',
  basisLabel: 'Alasan',
  featureLabel: 'Kegunaan',
  tagActive: 'aplikasi terbuka',
  tagSearch: 'pencarianmu',
  tagRecents: 'aplikasi terbaru',
  instantTip: 'Ketuk kartu untuk langsung membuka aplikasinya.',
  intentReason: 'Cocok dengan “{word}” dalam permintaanmu',
  activeSynergyReason: 'Pas dipakai bersama {app}',
  activeDomainReason: 'Masih soal “{area}”, seperti aplikasi yang terbuka',
  searchRecallReason: 'Kamu pernah mencari “{word}”',
  domainHabitReason: 'Kamu sering memakai aplikasi “{area}”',
  domainSceneReason: 'Melengkapi aplikasi “{area}” milikmu',
  activeSynergySummary: 'Ini pas dipakai bersama {app}:',
};

import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_PICKS_TEXTS } from './en';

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
  promptSummary: 'Dipilih untuk permintaan Anda:',
  searchSummary: 'Berdasarkan pencarian terakhir Anda:',
  recentsSummary: 'Berdasarkan aplikasi yang sering Anda pakai:',
  featuredSummary: 'Aplikasi yang layak dicoba, siap dibuka:',
  empty:
    'Saya tidak menemukan aplikasi untuk itu. Ceritakan apa yang ingin Anda lakukan, nanti saya cari lagi.',
  header: 'Aplikasi untuk Anda',
  basisLabel: 'Alasan',
  featureLabel: 'Kegunaan',
  tagActive: 'aplikasi terbuka',
  tagSearch: 'pencarian Anda',
  tagRecents: 'aplikasi terbaru',
  instantTip: 'Ketuk kartu untuk langsung membuka aplikasinya.',
  intentReason: 'Cocok dengan “{word}” dalam permintaan Anda',
  activeSynergyReason: 'Pas dipakai bersama {app}',
  activeDomainReason: 'Masih soal “{area}”, seperti aplikasi yang terbuka',
  searchRecallReason: 'Anda pernah mencari “{word}”',
  domainHabitReason: 'Anda sering memakai aplikasi “{area}”',
  domainSceneReason: 'Melengkapi aplikasi “{area}” Anda',
  activeSynergySummary: 'Ini pas dipakai bersama {app}:',
};

/*
 * Indonesian labels for the recent credit activity list.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_LEDGER_TEXTS } from './en';

/**
 * 'Kredit terpakai' marks credits going out and 'Kredit masuk' credits coming in, while
 * defaultTitle stays neutral and names neither direction.
 */
export const computeLedger: TextsOf<typeof COMPUTE_LEDGER_TEXTS> = {
  headerTitle: 'Aktivitas kredit terbaru',
  loading: 'Memuat…',
  empty: 'Belum ada aktivitas',
  sceneImage: 'Pembuatan gambar',
  sceneMusic: 'Pembuatan musik',
  sceneComic: 'Pembuatan komik',
  sceneChat: 'Chat dengan asisten',
  sceneRecharge: 'Isi ulang',
  sceneVipBonus: 'Bonus keanggotaan',
  kindDebit: 'Kredit terpakai',
  kindCredit: 'Kredit masuk',
  defaultTitle: 'Aktivitas kredit',
  pointsUnit: 'kredit',
};

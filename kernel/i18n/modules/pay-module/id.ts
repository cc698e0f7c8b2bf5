/*
 * Supplies the Indonesian wording for signing in, paying, restoring purchases and comparing tiers.
 * The payment texts also cover a user who closes the panel too early: the close label says the
 * payment goes on, and a follow-up text promises a receipt. Counts, names, tiers and channels are
 * put into short templates by arrow functions, and the rest is fixed text. The table holds no
 * state and makes no choice about which text applies.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PAY_MODULE_TEXTS } from './en';

/**
 * Parameter types come from the annotation, so a function moved out of this object would need its
 * own. The free tier carries a name and the paid tiers a badge, so a reader of tiers cannot expect
 * both fields on one entry.
 */
export const payModule: TextsOf<typeof PAY_MODULE_TEXTS> = {
  guest: {
    guestTitle: 'Masuk untuk melihat kreditmu',
    guestBody:
      'Kredit dan keanggotaan mengikuti akunmu. Harga terbuka untuk semua; setelah masuk, saldomu muncul di sini.',
    guestAction: 'Masuk',
    elsewhereTitle: 'Selesaikan di versi toko aplikasi',
    elsewhereBody:
      'Bayar di versi App Store atau Google Play. Semuanya masuk ke akun yang sama; keanggotaan dan kreditmu ikut bersamamu.',
  },
  hold: {
    current: 'Paket saat ini',
    holding: 'Kamu sudah punya paket ini',
    signIn: 'Masuk untuk melanjutkan',
    webPayPrefix: 'Buka pembayaran aman',
    webOpening: 'Menyiapkan pembayaran…',
    webOpened: 'Halaman pembayaran terbuka. Kembali ke sini setelah membayar untuk memeriksa',
    webVerify: 'Sudah bayar · Periksa',
    webVerifying: 'Memeriksa…',
    webPending: 'Belum masuk. Selesaikan pembayaran, lalu periksa lagi',
    storePending: 'Toko masih mengonfirmasi. Kamu akan dapat tanda terima begitu masuk',
    webOpenFailed: 'Halaman pembayaran tidak terbuka. Tekan lagi',
    // The channel follows 'lewat' unchanged, so any wording or capitals in it are up to the
    // caller.
    paidVia: (channel) => `Dibayar lewat ${channel}`,
    close: 'Tutup',
    closeSettling: 'Tutup, pembayaran tetap berjalan',
    settlingOnClose: 'Pembayaran masih berjalan. Kamu akan dapat tanda terima begitu masuk',
    settlingHold: 'Pembayaran berjalan. Tersedia lagi setelah selesai',
  },
  restore: {
    // Indonesian nouns do not change after a number, so no singular branch is needed: 1 gives '1
    // pembelian dipulihkan' and 5 gives '5 pembelian dipulihkan'.
    done: (count) => `${count} pembelian dipulihkan`,
    doneNamed: (names) => `Dipulihkan: ${names}`,
    // Same count rule as done, with the earlier account added so that the user knows where the
    // purchases went.
    doneNotYours: (count) => `${count} pembelian dipulihkan ke akun yang kamu pakai sebelumnya`,
    doneNamedNotYours: (names) => `Dipulihkan ke akun yang kamu pakai sebelumnya: ${names}`,
    // The tier follows the noun, as Indonesian word order asks: 'Max' gives 'keanggotaan Max'.
    membership: (tier) => `keanggotaan ${tier}`,
    packs: (count) => `${count} paket kredit`,
    // 'lain' marks these as further purchases beside ones already named, so the phrase makes
    // little sense alone: 2 gives '2 pembelian lain'.
    others: (count) => `${count} pembelian lain`,
    and: '{first} dan {last}',
  },
  powerUsagePerks: [
    'Zodoru Diduru: AI yang berpikir dalam dan gambar instan',
    'Agen yang bekerja sama dan alur otomatis',
    'Ekspor 4K/8K dan konteks sangat panjang',
    'Kredit tidak kedaluwarsa dan langsung masuk',
  ],
  tiers: {
    free: {
      name: 'GRATIS',
      features: ['Fitur dasar Zodoru Diduru', 'Catatan AI instan', 'Sinkronisasi cloud'],
    },
    plus: {
      badge: 'Pemula',
      features: [
        'Aplikasi mini hingga $2.00 gratis (200 ZELK)',
        'Bonus ganda tahunan: +4,800 ZELK',
        'Zodoru Diduru di semua perangkat',
        'Sinkronisasi cloud',
      ],
    },
    pro: {
      badge: '🔥 Populer',
      features: [
        'Aplikasi mini hingga $5.00 gratis (500 ZELK)',
        'Bonus ganda tahunan: +14,400 ZELK',
        'Ekspor Zodoru Diduru tanpa batas',
        'Prioritas dan lebih dari 1200 skenario',
      ],
    },
    max: {
      badge: '👑 Premium',
      features: [
        'Aplikasi mini hingga $50.00 gratis (5,000 ZELK)',
        'Bonus ganda tahunan: +48,000 ZELK',
        'Papan tim dan chat AI',
        'Server khusus prioritas tinggi',
      ],
    },
    ultra: {
      badge: '⚡ Tertinggi',
      features: [
        'Aplikasi mini hingga $100.00 gratis (10,000 ZELK)',
        '⚡ Bonus ganda tahunan: +96,000 ZELK',
        'Bantuan untuk server pribadimu',
        'Konsultan pribadi',
      ],
    },
  },
};

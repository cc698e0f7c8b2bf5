/*
 * Supplies the Indonesian wording for refused words, the community guidelines and the creator
 * block list. The reader is addressed informally, with "kamu" and the suffix "-mu", and new
 * entries should match. The guideline entries run from conduct rules to the consequence of
 * breaking them, so the final pair belongs at the end.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MODERATION_TEXTS } from './en';

/**
 * Checked against the type derived from the English table; changes to the set of texts therefore
 * start there.
 */
export const moderation: TextsOf<typeof MODERATION_TEXTS> = {
  blockedToast: 'Pesanmu berisi kata yang tidak diizinkan di sini',
  // Curly quotes mark where the inserted word begins and ends, which matters if it contains
  // spaces.
  blockedWithWord: (word: string) => `Kata “${word}” tidak diizinkan di sini`,
  guidelineFootnote: 'Karyamu harus mengikuti pedoman komunitas',
  publishComplianceNote: 'Dengan memublikasikan, kamu menyetujui pedoman komunitas',
  communityGuidelinesTitle: 'Pedoman komunitas',
  communityGuidelinesSub: 'Agar semua orang nyaman di sini',
  communityGuidelinesRules: [
    { title: 'Bersikap baik', body: 'Jangan melecehkan, menyebar kebencian, atau mengancam.' },
    {
      title: 'Jaga keselamatan orang lain',
      body: 'Tidak boleh ada konten seksual, kekerasan yang diagungkan, atau apa pun yang membahayakan anak-anak dan orang lain.',
    },
    {
      title: 'Bagikan milikmu sendiri',
      body: 'Gunakan hanya yang kamu buat atau boleh kamu pakai. Jangan meniru orang sungguhan tanpa izin.',
    },
    {
      title: 'Bersikap jujur',
      body: 'Jangan menipu, mengirim spam, atau membuat konten yang menyesatkan.',
    },
    {
      title: 'Jika aturan dilanggar',
      body: 'Kami menurunkan karyanya. Pelanggaran berulang bisa membuat akun ditutup.',
    },
  ],
  communityGuidelinesContactLabel: 'Pertanyaan atau laporan',
  contactEmailCopied: 'Alamat email disalin',
  copy: 'Salin',
  copied: 'Disalin',
  communityGuidelinesIUnderstand: 'Mengerti',
  creatorBlocked: 'Kreator diblokir',
  blockConfirmTitle: 'Blokir kreator ini?',
  blockConfirmAction: 'Blokir',
  // "dari" takes the name unchanged. The second sentence tells the reader that the block can be
  // undone, so the dialog does not suggest it is permanent.
  blockConfirmBody: (name: string) =>
    `Kamu tidak akan melihat apa pun dari ${name} lagi. Blokir bisa dibuka di setelan.`,
  creatorUnblocked: 'Blokir dibuka',
  unblockAction: 'Buka blokir',
  blockedListTitle: 'Kreator yang diblokir',
  blockedListHint: 'Lihat dan buka blokir orang yang kamu blokir',
  blockedListEmpty: 'Kamu belum memblokir siapa pun',
  // The number is converted by the template without digit grouping, so 1200 gives "Diblokir:
  // 1200".
  blockedCountSub: (count: number) => `Diblokir: ${count}`,
};

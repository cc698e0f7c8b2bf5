/*
 * Supplies the Indonesian assistant texts, from the instructions that shape a reply to the labels
 * and hints around the chat. The object is pure data checked against the English type, and the
 * imports disappear at compile time. The informal kamu is used for both the assistant and the
 * user, with its short form -mu as the possessive ending.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_TEXTS } from './en';

/**
 * The ending -mu is written with a hyphen after the loanword chat (“chat-mu”) but joined to akun
 * (“akunmu”), and new strings should follow the same pattern. The improve instruction forbids
 * saying that something has already been changed, because that thread yields proposals, not edits.
 * The quoted “Coba lagi” points to a button, so a new label there needs a new text here.
 */
export const assistant: TextsOf<typeof ASSISTANT_TEXTS> = {
  chat: {
    prompt: {
      persona:
        'Kamu adalah asisten Orvanta, aplikasi tempat orang mengobrol, membuat gambar, musik, video, dan aplikasi kecil, serta menyimpan catatan dan tugas. Bersikaplah ramah, jelas, dan singkat, dan jawab dalam bahasa pengguna.',
      thread: {
        chat: 'Jawab pertanyaan dan bantu merencanakan serta berkarya. Jika permintaan kurang jelas, ajukan satu pertanyaan singkat.',
        improve:
          'Obrolan ini untuk membuat Orvanta lebih baik. Jadikan setiap keinginan sebuah usulan yang jelas dengan langkah berikutnya, dan jangan pernah mengatakan sesuatu sudah diubah.',
        notifs:
          'Obrolan ini tentang notifikasi dan pengingat. Jelaskan artinya dan apa yang perlu dilakukan selanjutnya.',
        swarm:
          'Lihat pertanyaan dari beberapa sisi, masing-masing atas nama ahlinya, dan akhiri dengan satu rekomendasi bersama.',
      },
      blocks:
        'Tulis dalam Markdown. Jika tombol atau kartu lebih membantu daripada kata-kata, balas hanya dengan JSON ini, tanpa blok kode dan hanya dengan blok yang perlu. Sebut aplikasi hanya jika id-nya diberikan kepadamu:',
    },
    resendNotice: 'Pesan ini masih menunggu balasan. Ketuk “Coba lagi” untuk mengirimnya lagi.',
  },
  conversation: {
    title: 'Chat',
    pickTitle: 'Chat tidak ditemukan',
    pickBody: 'Tautan ini tidak menuju chat yang dikenal. Semua chat-mu ada di asisten.',
    pickAction: 'Buka asisten',
    pickActionReading: 'Buka asisten dengan semua chat-mu',
  },
  send: {
    stillReplying: 'Sebentar, balasan masih ditulis',
    warmingUp: 'Asisten sedang disiapkan, tunggu sebentar, lalu coba lagi',
  },
  sections: {
    railLabel: 'Chat dan alat',
    label: { history: 'Riwayat', feedback: 'Masukan', more: 'Lainnya' },
  },
  historySection: {
    listA11y: 'Chat sebelumnya',
    blankTitle: 'Belum ada chat',
    blankBody: 'Kirim pesan dan kamu akan menemukannya di sini.',
    backLabel: 'Semua chat',
    detailA11y: 'Chat ini selengkapnya',
  },
  moreSection: {
    prefsTitle: 'Preferensi',
    fabLabel: 'Tombol asisten',
    fabHint: 'Asisten sejauh satu ketukan di setiap layar',
    hapticLabel: 'Getaran',
    hapticHint: 'Getaran ringan saat kamu menekan sesuatu',
    aboutTitle: 'Tentang asisten',
    aboutBody: [
      'Asisten bisa keliru. Periksa hal yang penting.',
      'Chat-mu hanya disimpan untuk akunmu.',
    ],
  },
};

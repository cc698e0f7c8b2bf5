/*
 * Supplies the Indonesian wonder quests, a fixed set of six tasks whose texts are complete
 * sentences or phrases with nothing to fill in.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_QUESTS_TEXTS } from './en';

/**
 * "Gambar" does two jobs in the door quest: in the badge it is the noun "picture", in the
 * description the command "draw". Replacing the word everywhere at once would therefore alter the
 * instruction as well as the label.
 */
export const wonderQuests: TextsOf<typeof WONDER_QUESTS_TEXTS> = {
  door: {
    badge: 'Gambar',
    title: 'Pintu untuk tikus',
    description: 'Gambar pintu terkecil di kota dan beri petunjuk siapa penghuninya',
  },
  kettle: {
    badge: 'Musik',
    title: 'Uvertur untuk ketel',
    description: 'Musik tiga puluh detik yang dimulai dengan ketel mendidih',
  },
  sock: {
    badge: 'Video',
    title: 'Ke mana kaus kaki pergi',
    description: 'Film sepuluh detik tentang petualangan besar sebuah kaus kaki hilang',
  },
  bus: {
    badge: 'Komik',
    title: 'Pahlawan bus sembilan',
    description: 'Empat panel tentang orang yang menyelamatkan pagi dengan tiket lebih',
  },
  moon: {
    badge: 'Tulisan',
    title: 'Surat untuk bulan',
    description: 'Lima baris tentang apa yang ia lewatkan di bawah sini belakangan ini',
  },
  plant: {
    badge: 'Aplikasi',
    title: 'Radio untuk tanaman',
    description: 'Aplikasi kecil yang menyapa tanamanmu dan mengingatkanmu menyiram',
  },
};

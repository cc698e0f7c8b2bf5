/*
 * Indonesian texts for eight app ideas, each with a title, a teaser and a request to build the
 * app. The two imports serve the type annotation alone, so at run time the module is just this one
 * object.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_GACHA_TEXTS } from './en';

export const wonderGacha: TextsOf<typeof WONDER_GACHA_TEXTS> = {
  garden: {
    title: 'Taman kabar baik',
    desc: 'Setiap hal baik jadi bunga',
    prompt:
      'Buat aplikasi web kecil: aku menulis satu hal baik tiap hari dan ia tumbuh jadi bunga di taman.',
  },
  dinner: {
    title: 'Dadu makan malam',
    desc: 'Tak ada lagi “Makan apa?”',
    prompt:
      'Buat aplikasi web kecil dengan tiga dadu: hidangan, pendamping, bumbu. Satu ketuk menentukan makan malam.',
  },
  tea: {
    title: 'Pengatur waktu teh yang sopan',
    desc: 'Bersenandung, bukan berbunyi bip',
    prompt: 'Buat pengatur waktu untuk lima jenis teh yang berakhir dengan melodi lembut.',
  },
  stars: {
    title: 'Rasi bintangmu sendiri',
    desc: 'Hubungkan bintang dan beri nama',
    prompt:
      'Buat aplikasi web kecil berlangit malam: aku menghubungkan bintang, memberi nama, dan bentuknya tetap ada.',
  },
  plants: {
    title: 'Penerjemah tanaman',
    desc: 'Pakismu ingin bicara',
    prompt:
      'Buat aplikasi web kecil untuk tanamanku: tiap tanaman bilang dengan kata-katanya kapan ingin air.',
  },
  excuses: {
    title: 'Alasan sopan',
    desc: 'Tak berbahaya, absurd, santun',
    prompt:
      'Buat aplikasi web kecil yang tiap ketuk mengarang alasan yang tak berbahaya, absurd, dan sopan.',
  },
  piano: {
    title: 'Piano hujan',
    desc: 'Setiap tetes satu nada',
    prompt:
      'Buat aplikasi web kecil: tetes hujan jatuh dan tiap tetes yang kuketuk memainkan nada.',
  },
  stones: {
    title: 'Batu saku',
    desc: 'Urutkan kekhawatiran menurut berat',
    prompt:
      'Buat aplikasi web kecil: aku menulis kekhawatiran di batu, mengurutkannya, lalu melepas satu.',
  },
};

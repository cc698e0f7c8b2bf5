/*
 * Supplies the Indonesian wording for the game lab as one constant object, with no functions and
 * no work at load time beyond building that object. The section's own heading, subtitle and two
 * short labels sit at the top, and `items` maps an entry id to that entry's texts. A reader goes
 * from the id to the entry and then, by position, into its `slices`. Both imports are type-only
 * and are erased on compilation, so loading this module does not load `./en`; the English table
 * serves here purely as the source of the type that the Indonesian object is checked against.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_LAB_TEXTS } from './en';

/**
 * The ids under `items` are lookup keys, not wording, so they stay untranslated; renaming one
 * makes a lookup by the old id give `undefined`. Fourteen use hyphens and need quotes, while
 * `zen_breath` and `cyber_lots` use underscores and do not, so the separator can't be derived by a
 * rule. A slice has no id of its own, only its index: `items['cyber-tarot'].slices[1]` is
 * 'Jembatan', and the same path gives 'Il Ponte' in Italian. Reordering the array therefore
 * changes which idea an index selects. 'HITS' and 'SANTAI' carry their capitals in the text
 * itself.
 */
export const wonderLab: TextsOf<typeof WONDER_LAB_TEXTS> = {
  title: 'Lab permainan',
  sub: 'Hal kecil untuk dicoba saat ada waktu semenit',
  hot: 'HITS',
  relax: 'SANTAI',
  items: {
    'cat-battle': {
      title: 'Kartu kucing',
      body: 'Mutasikan punyamu sampai berkuasa',
      cta: 'Main',
      seed: 'Gambar kartu koleksi pahlawan kucing.',
      slices: [
        {
          title: 'Kapten Kumis',
          text: 'Tidur di tiap pertempuran dan tetap menang',
        },
        {
          title: 'Cakar Laser',
          text: 'Mengejar titik merahnya sendiri',
        },
        {
          title: 'Baron Bulu',
          text: 'Merontokkan bulu ke musuhnya',
        },
      ],
    },
    'wooden-fish': {
      title: 'Ikan kayu',
      body: 'Ketuk, napas, lepaskan',
      cta: 'Ketuk',
      seed: 'Buat musik tenang berulang dengan ikan kayu.',
      slices: [
        {
          title: 'Satu beban kurang',
          text: 'Ketuk untuk hal yang bisa menunggu',
        },
        {
          title: 'Semenit hening',
          text: 'Tak perlu melakukan apa-apa',
        },
        {
          title: 'Terima kasih kecil',
          text: 'Ketuk untuk orang yang baik hari ini',
        },
      ],
    },
    'dream-parser': {
      title: 'Tafsir mimpi',
      body: 'Mimpi itu tentang apa?',
      cta: 'Tafsirkan',
      seed: 'Gambar komik pendek tentang mimpi.',
      slices: [
        {
          title: 'Terbang',
          text: 'Ada yang lebih ringan dari sebelumnya',
        },
        {
          title: 'Tangga tanpa ujung',
          text: 'Kamu ingin tiba lebih cepat daripada yang mungkin',
        },
        {
          title: 'Kunci hilang',
          text: 'Kamu tahu jawabannya, hanya belum percaya',
        },
      ],
    },
    'meteor-shower': {
      title: 'Hujan meteor',
      body: 'Ucapkan harapan',
      cta: 'Tonton',
      seed: 'Buat film pendek tentang malam penuh bintang jatuh.',
      slices: [
        {
          title: 'Bintang pertama',
          text: 'Harapkan sesuatu yang bisa dimulai besok',
        },
        {
          title: 'Dua sekaligus',
          text: 'Satu untukmu, satu untuk orang lain',
        },
        {
          title: 'Yang lambat',
          text: 'Santai saja. Ia menunggu.',
        },
      ],
    },
    'cyber-tarot': {
      title: 'Tarot',
      body: 'Satu kartu untuk hari ini',
      cta: 'Ambil',
      seed: 'Tulis tafsiran pendek satu kartu tarot.',
      slices: [
        {
          title: 'Lampu',
          text: 'Ada yang butuh hal yang sudah kamu tahu',
        },
        {
          title: 'Jembatan',
          text: 'Ucapkan kata pertama',
        },
        {
          title: 'Taman',
          text: 'Tumbuh saat kamu berhenti menarik',
        },
      ],
    },
    'food-scan': {
      title: 'Pindai makanan',
      body: 'Cicipi hidangan dengan mata',
      cta: 'Cicipi',
      seed: 'Tulis kartu resep untuk satu hidangan.',
      slices: [
        {
          title: 'Sup tomat',
          text: 'Matahari, asap, sedikit madu',
        },
        {
          title: 'Terung miso',
          text: 'Asin, karamel, tanah hangat',
        },
        {
          title: 'Kue lemon',
          text: 'Asam, lembut, bermentega',
        },
      ],
    },
    'price-agent': {
      title: 'Pencari harga',
      body: 'Belajar mengenali harga bagus',
      cta: 'Cari',
      seed: 'Bantu aku menemukan harga wajar, selangkah demi selangkah.',
      slices: [
        {
          title: 'Sepatu lari',
          text: 'Model tahun lalu sering lebih murah',
        },
        {
          title: 'Sepeda bekas',
          text: 'Tanya apa yang terakhir diperbaiki',
        },
        {
          title: 'Headphone',
          text: 'Tunggu sampai model berikutnya keluar',
        },
      ],
    },
    'pixel-dungeon': {
      title: 'Dungeon piksel',
      body: 'Petualangan singkat',
      cta: 'Lempar dadu',
      seed: 'Gambar ruang bawah tanah dengan gaya piksel.',
      slices: [
        {
          title: 'Gerbang Lumut',
          text: 'Troll ingin mendengar teka-teki',
        },
        {
          title: 'Aula Tenggelam',
          text: 'Ada yang berdengung di bawah air',
        },
        {
          title: 'Naga Kertas',
          text: 'Hanya takut hujan',
        },
      ],
    },
    'paradox-crusher': {
      title: 'Pemecah paradoks',
      body: 'Berpikir sampai retak',
      cta: 'Pecahkan',
      seed: 'Tulis esai pendek yang membongkar sebuah paradoks.',
      slices: [
        {
          title: 'Kapal',
          text: 'Semua papannya baru. Masih kapal yang sama?',
        },
        {
          title: 'Pembohong',
          text: '“Aku sedang berbohong.” Benarkah?',
        },
        {
          title: 'Tumpukan',
          text: 'Butir keberapa yang jadi tumpukan pasir?',
        },
      ],
    },
    'cyber-debater': {
      title: 'Pendebat siber',
      body: 'Selalu di sisi lain',
      cta: 'Debat',
      seed: 'Ambil sisi lain dan berdebatlah denganku, satu poin tiap kali.',
      slices: [
        {
          title: 'Nanas di pizza',
          text: 'Manis cocok dengan asin',
        },
        {
          title: 'Bangun pagi',
          text: 'Ide terbaik datang lewat tengah malam',
        },
        {
          title: 'Buku kertas',
          text: 'Tak ada layar yang seharum ini',
        },
      ],
    },
    'monochrome-svg': {
      title: 'Ikon satu warna',
      body: 'Sedikit garis, banyak makna',
      cta: 'Gambar',
      seed: 'Gambar ikon sederhana dengan satu warna.',
      slices: [
        {
          title: 'Rubah tidur',
          text: 'Tiga lengkung cukup',
        },
        {
          title: 'Mercusuar',
          text: 'Biarkan cahayanya kosong',
        },
        {
          title: 'Pesawat kertas',
          text: 'Hanya lipatannya',
        },
      ],
    },
    'time-machine': {
      title: 'Mesin waktu',
      body: 'Mengobrol dengan tahun lain',
      cta: 'Berangkat',
      seed: 'Jadilah pemandu ramah dari zaman lain dan jawab pertanyaanku.',
      slices: [
        {
          title: 'Paris, 1900',
          text: 'Tukang roti di hari pertama pameran',
        },
        {
          title: 'Tahun 2100',
          text: 'Tukang kebun di atap kota',
        },
        {
          title: 'Mesir kuno',
          text: 'Juru tulis dengan tinta di hidung',
        },
      ],
    },
    'dream-director': {
      title: 'Sutradara mimpi',
      body: 'Mimpi dalam empat adegan',
      cta: 'Rekam',
      seed: 'Buat film pendek dalam empat adegan.',
      slices: [
        {
          title: 'Kereta terakhir',
          text: 'Kursi kosong, satu balon merah',
        },
        {
          title: 'Salju di bulan Juni',
          text: 'Hanya seorang anak menengadah',
        },
        {
          title: 'Rumah terbalik',
          text: 'Ia menuang teh ke langit-langit',
        },
      ],
    },
    'retro-rpg': {
      title: 'Pahlawan retro',
      body: 'Kamu jadi siapa?',
      cta: 'Pilih',
      seed: 'Gambar pahlawan untuk gim RPG lawas.',
      slices: [
        {
          title: 'Pencuri Peta',
          text: 'Tahu semua jalan kecuali jalan pulang',
        },
        {
          title: 'Penyihir Sup',
          text: 'Menyembuhkan dengan sendok sayur',
        },
        {
          title: 'Ksatria Hening',
          text: 'Menang dengan mendengar',
        },
      ],
    },
    zen_breath: {
      title: 'Ruang napas',
      body: 'Tarik, tahan, buang',
      cta: 'Bernapas',
      seed: 'Tulis teks tenang untuk mengiringi napas.',
      slices: [
        {
          title: 'Pelabuhan',
          text: 'Air tenang, satu perahu',
        },
        {
          title: 'Hutan',
          text: 'Cahaya di sela pohon',
        },
        {
          title: 'Salju pertama',
          text: 'Semua suara lembut',
        },
      ],
    },
    cyber_lots: {
      title: 'Undian hoki',
      body: 'Kocok dan lihat',
      cta: 'Kocok',
      seed: 'Tulis ramalan singkat yang ramah.',
      slices: [
        {
          title: 'Hoki besar',
          text: 'Terima ide aneh pertama hari ini',
        },
        {
          title: 'Hoki',
          text: 'Telepon orang yang baru kamu pikirkan',
        },
        {
          title: 'Hoki kecil',
          text: 'Ambil jalan yang lebih jauh. Lebih indah.',
        },
      ],
    },
  },
};

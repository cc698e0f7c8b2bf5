/*
 * Supplies the Indonesian wording for adding features to an app's page and for the widgets that
 * appear there. Failure and success messages come first in ui, then the feature names, then one
 * group of texts for each widget. Several headings occur twice, once in features and once as the
 * title of the widget group, so a reworded name needs both places. The shape follows the English
 * texts through a type-only import.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { EVOLUTION_TEXTS } from './en';

/**
 * holiday.planText is one string whose \n escapes make four lines: a heading and three bullets.
 * charts.days is likewise one string, 'Sen,Sel,Rab,Kam,Jum,Sab,Min', with seven entries from
 * Monday to Sunday; changing their order would shift the labels against any values listed by
 * weekday. The markers {features} and {appName} are not filled in here and must keep their exact
 * spelling. toastUpdated keeps its final space, so 'Tinggal ' plus '12' gives 'Tinggal 12'.
 */
export const evolution: TextsOf<typeof EVOLUTION_TEXTS> = {
  ui: {
    diffSummaryNotFound: 'Halaman aplikasi tidak ditemukan, jadi tidak ada yang diubah.',
    diffSummaryNotKept:
      'Halaman baru tidak bisa disimpan di perangkat ini, jadi tidak ada yang diubah.',
    customTitle: 'Permintaanmu',
    diffSummarySuccess: 'Ditambahkan: {features}',
    copyFailed: 'Gagal menyalin',
  },
  features: {
    holiday: 'Hitung mundur liburan',
    chart: 'Grafik tren',
    export: 'Ekspor dan cadangan',
    style: 'Tampilan modern',
    quick: 'Tindakan cepat',
    ai: 'Asisten AI',
    validation: 'Pencegah ketukan ganda',
    custom: 'Permintaanmu',
  },
  holiday: {
    headerTitle: 'Hitung mundur liburan',
    aiBadge: 'Baru',
    calcBtn: 'Hitung harinya',
    countdownLabel: 'Tinggal',
    copyPlanBtn: 'Salin rencana',
    askAiBtn: 'Tanya asisten',
    defaultTip: 'Pilih hari libur untuk melihat berapa lama lagi.',
    tipNational: 'Libur panjang: pesan tiket dan hotel lebih awal.',
    tipOther: 'Masih ada waktu untuk merencanakan yang seru.',
    toastUpdated: 'Tinggal ',
    planText:
      'Rencana liburan\n• Dua minggu sebelumnya: pesan tiket dan kamar\n• Sehari sebelumnya: berkemas dan cek cuaca\n• Hari itu: berangkat pagi',
    toastCopied: 'Rencana disalin',
    askPrompt: 'Bantu aku merencanakan liburan berikutnya: ke mana, pesan apa, dan bawa apa.',
    national: 'Hari Nasional Tiongkok',
    mid_autumn: 'Festival Pertengahan Musim Gugur',
    new_year: 'Tahun Baru',
    spring: 'Tahun Baru Imlek',
  },
  charts: {
    days: 'Sen,Sel,Rab,Kam,Jum,Sab,Min',
    title: 'Tren mingguan',
    badge: 'Contoh',
    subtitle: 'Dibanding minggu lalu',
    healthLabel: 'angka contoh',
  },
  export: {
    title: 'Ekspor dan cadangan',
    btnText: 'Salin sebagai CSV',
    toastText: 'Disalin. Tempel ke spreadsheet mana pun.',
    emptyText: 'Belum ada yang bisa diekspor',
  },
  style: {
    title: 'Tampilan modern',
    subtitle: 'Kartu lebih lembut, tombol lebih mulus',
    badge: 'Aktif',
  },
  actions: {
    title: 'Tindakan cepat',
    fillBtn: 'Isi contoh',
    resetBtn: 'Kosongkan semua kolom',
    fillToast: 'Contoh terisi',
    resetToast: 'Kolom dikosongkan',
    samplePrefix: 'Contoh ',
  },
  ai: {
    title: 'Asisten AI',
    badge: 'AI',
    desc: 'Minta tips, ide, atau penjelasan.',
    btnText: 'Tanya asisten',
    aiPromptTemplate: 'Beri aku tiga tips untuk memaksimalkan “{appName}”.',
  },
  validation: {
    desc: 'Tombol hanya menerima satu ketukan sekaligus, jadi tidak ada yang terkirim dua kali.',
  },
};

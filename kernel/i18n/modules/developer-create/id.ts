/*
 * Indonesian wording for the app creation form: its fields, the cost, the progress and result
 * messages, and a set of starter ideas. Each idea pairs a short name with a prompt that describes
 * a whole app. The keys follow the type of the English table, so only the values are translated.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_CREATE_TEXTS } from './en';

/**
 * hostingCostExtra opens with a comma so that it can fill {extra} directly after {needed}. With
 * current 50, needed 120 and hosting 20, the toast reads "Kamu punya 50 kredit. Yang diperlukan
 * 120, 20 di antaranya untuk hosting." creatingHint tells users that the build goes on after they
 * leave, so it depends on that behaviour.
 */
export const developerCreate: TextsOf<typeof DEVELOPER_CREATE_TEXTS> = {
  templatesLabel: 'Mulai dari sebuah ide',
  selectTemplate: 'Pakai ide “{name}”',
  nameLabel: 'Nama',
  namePlaceholder: 'Timer Teh',
  promptLabel: 'Apa fungsinya?',
  promptPlaceholder: 'Timer untuk setiap jenis teh, dengan bunyi gong di akhir',
  emptyPromptToast: 'Jelaskan aplikasimu dulu',
  promptLoadedToast: 'Deskripsimu siap dikirim',
  customApp: 'Aplikasiku',
  launchingToast: 'Membuka {name}…',
  createAction: 'Buat aplikasi, {cost} kredit',
  studioAction: 'Buka di “Buat”',
  previewAction: 'Pratinjau',
  hostingCostExtra: ', {cost} di antaranya untuk hosting',
  insufficientCreditsToast: 'Kamu punya {current} kredit. Yang diperlukan {needed}{extra}.',
  creatingHint:
    'Aplikasimu sedang dibuat. Ini bisa makan waktu semenit. Kamu boleh pergi, aplikasinya tetap dibuat.',
  deploySuccessToast: 'Aplikasimu siap',
  deployFailedToast: 'Aplikasimu gagal dibuat. Sebagai gantinya, pratinjau dibuka.',
  templates: {
    focusTimer: {
      name: 'Timer fokus',
      prompt:
        'Timer untuk 25 menit kerja fokus dan 5 menit istirahat, dengan gong dan jumlah putaran hari ini.',
    },
    habits: {
      name: 'Kebiasaan',
      prompt:
        'Daftar kebiasaan harian untuk dicentang, dengan rentetan hari tiap kebiasaan dan kalender bulanan.',
    },
    tripMoney: {
      name: 'Biaya liburan',
      prompt:
        'Teman seperjalanan mencatat siapa membayar apa. Di akhir terlihat siapa berutang berapa kepada siapa.',
    },
    checklist: {
      name: 'Daftar periksa',
      prompt:
        'Daftar periksa untuk tiap pagi yang dimulai lagi setiap hari, dengan kotak besar dan sorakan saat semua selesai.',
    },
    familyTree: {
      name: 'Silsilah keluarga',
      prompt:
        'Silsilah keluarga dengan nama, ulang tahun, cerita singkat tiap orang, dan pencarian.',
    },
    gifts: {
      name: 'Ide kado',
      prompt: 'Ide kado untuk tiap orang dengan harga dan tautan, serta apa yang pernah diberikan.',
    },
  },
};

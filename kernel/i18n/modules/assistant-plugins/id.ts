/*
 * Indonesian wording of the assistant's sample requests, held as plain data whose shape is taken
 * from the English table rather than declared here.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_PLUGINS_TEXTS } from './en';

/**
 * The prompts speak as the user to the assistant, hence the informal first person in "Beri aku"
 * and "untukku"; a reworded line should keep that voice.
 */
export const assistantPlugins: TextsOf<typeof ASSISTANT_PLUGINS_TEXTS> = {
  prompts: {
    music: 'Buat lagu yang tenang untuk malam ini.',
    visual: 'Lukis pemandangan tenang saat matahari terbit.',
    video: 'Buat video pendek ombak di pantai.',
    coding: 'Buatkan aplikasi kecil untuk membagi tagihan.',
    writing: 'Tulis ucapan terima kasih singkat untuk teman.',
    analysis: 'Bandingkan kerja dari rumah dengan kerja di kantor.',
    options: 'Beri aku tiga pilihan untuk malam ini.',
    card: 'Tampilkan satu ide untuk hari ini dalam kartu.',
    miniapp: 'Sarankan aplikasi kecil untukku.',
  },
};

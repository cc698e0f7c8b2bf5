/*
 * Indonesian tag labels and titles for the explore cards, following the nesting of the English
 * texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { EXPLORE_CARDS_TEXTS } from './en';

/**
 * The tag agent is shown as 'Asisten' and theater as 'Serial', so go by the key, not the label,
 * when matching entries between languages.
 */
export const exploreCards: TextsOf<typeof EXPLORE_CARDS_TEXTS> = {
  tags: {
    featured: 'Pilihan',
    app: 'Aplikasi',
    music: 'Musik',
    theater: 'Serial',
    art: 'Seni digital',
    agent: 'Asisten',
    insight: 'Ringkasan',
  },
  titles: {
    'morning-piano': 'Piano Pagi',
    'market-drums': 'Gendang Pasar',
    'paper-boat': 'Perahu Kertas',
    'glass-garden': 'Taman Kaca',
    'night-market': 'Poster Pasar Malam',
    'trip-planner': 'Perencana Perjalanan',
    'patient-tutor': 'Guru yang Sabar',
    'kitchen-coach': 'Pelatih Dapur',
    'morning-light': 'Mulai hari dengan cahaya',
    'better-notes': 'Catatan yang melekat',
    'short-breaks': 'Jeda singkat, pikiran jernih',
  },
};

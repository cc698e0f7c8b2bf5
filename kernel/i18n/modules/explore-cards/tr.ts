/*
 * Turkish tag labels and card titles for explore, matched to ./en through its type.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { EXPLORE_CARDS_TEXTS } from './en';

/**
 * Noun titles capitalise both words, as in "Cam Bahçe"; the last three, from 'morning-light' on,
 * use sentence case, so keep the two styles apart.
 */
export const exploreCards: TextsOf<typeof EXPLORE_CARDS_TEXTS> = {
  tags: {
    featured: 'Öne çıkan',
    app: 'Uygulama',
    music: 'Müzik',
    theater: 'Diziler',
    art: 'Dijital sanat',
    agent: 'Asistan',
    insight: 'Özetler',
  },
  titles: {
    'morning-piano': 'Sabah Piyanosu',
    'market-drums': 'Pazar Davulları',
    'paper-boat': 'Kâğıt Gemi',
    'glass-garden': 'Cam Bahçe',
    'night-market': 'Gece Pazarı Afişi',
    'trip-planner': 'Gezi Planlayıcı',
    'patient-tutor': 'Sabırlı Öğretmen',
    'kitchen-coach': 'Mutfak Koçu',
    'morning-light': 'Güne ışıkla başla',
    'better-notes': 'Akılda kalan notlar',
    'short-breaks': 'Kısa molalar, açık zihin',
  },
};

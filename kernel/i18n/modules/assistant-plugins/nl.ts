/*
 * Dutch sample requests for the assistant, ranging from a song to a small app, with the shape
 * dictated by the English table's type.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_PLUGINS_TEXTS } from './en';

/**
 * Keys stay in English because they identify a prompt across languages; only the values are
 * translated, as short commands addressed to the assistant.
 */
export const assistantPlugins: TextsOf<typeof ASSISTANT_PLUGINS_TEXTS> = {
  prompts: {
    music: 'Componeer een rustig liedje voor vanavond.',
    visual: 'Schilder een stil landschap bij zonsopgang.',
    video: 'Maak een korte video van golven op het strand.',
    coding: 'Maak een kleine app die een rekening splitst.',
    writing: 'Schrijf een kort bedankje voor een vriend.',
    analysis: 'Vergelijk thuiswerken met werken op kantoor.',
    options: 'Geef me drie opties voor vanavond.',
    card: 'Laat me een idee voor vandaag zien als kaart.',
    miniapp: 'Raad me een kleine app aan.',
  },
};

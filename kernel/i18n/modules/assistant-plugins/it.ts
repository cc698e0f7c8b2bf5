/*
 * Italian sample requests a user could put to the assistant, keyed like the English table, which
 * is imported only as a type and so adds no runtime import.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_PLUGINS_TEXTS } from './en';

/**
 * The typographic apostrophe in "all’alba" and "un’idea" does not close the single-quoted literal;
 * a straight one would need escaping.
 */
export const assistantPlugins: TextsOf<typeof ASSISTANT_PLUGINS_TEXTS> = {
  prompts: {
    music: 'Componi una canzone tranquilla per stasera.',
    visual: 'Dipingi un paesaggio quieto all’alba.',
    video: 'Crea un breve video di onde sulla spiaggia.',
    coding: 'Creami una piccola app per dividere il conto.',
    writing: 'Scrivi un breve ringraziamento a un amico.',
    analysis: 'Confronta il lavoro da casa con quello in ufficio.',
    options: 'Dammi tre opzioni per stasera.',
    card: 'Mostrami un’idea per oggi in una scheda.',
    miniapp: 'Consigliami una piccola app.',
  },
};

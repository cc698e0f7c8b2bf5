/*
 * Supplies the Italian wording for note search, list folding, AI suggestions, categories and save
 * errors, in the key layout taken from the English definition.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TODAY_NOTES_TEXTS } from './en';

/**
 * Braced names are literal text in ordinary quotes, so nothing is filled in here: a count of 5
 * turns listMore into “Mostra altri 5”. The curly apostrophe in “dell’IA” does not close the
 * single-quoted string, where a straight one would need escaping.
 */
export const todayNotes: TextsOf<typeof TODAY_NOTES_TEXTS> = {
  search: {
    placeholder: 'Cerca nelle tue note',
    emptyTitle: 'Nessuna nota corrisponde',
    emptyBody: 'Niente corrisponde a “{q}”. Prova altre parole o cancella la ricerca.',
    emptyAction: 'Cancella ricerca',
    emptySearchAll: 'Cerca “{q}” ovunque',
    recentTitle: 'Ricerche recenti',
    recentClear: 'Cancella',
  },
  listMore: 'Mostra altri {count}',
  listFold: 'Comprimi',
  removeTag: 'Togli tag',
  highlights: '{name} · In sintesi',
  keyNote: 'Nota chiave dell’IA',
  aiSuggestions: 'Suggerimenti dell’IA',
  noteChatAiTitle: 'Chat della nota · Suggerimenti dell’IA',
  categories: {
    ideas: 'Idea',
    analysis: 'Analisi',
    coding: 'Codice',
    writing: 'Scrittura',
    tasks: 'Da fare',
    reads: 'Lettura',
  },
  chatHint: 'Chiedi idee, un riassunto o il prossimo passo.',
  tooLong: {
    note: 'Impossibile salvare: una nota può avere al massimo {most} caratteri',
    task: 'Impossibile salvare: una cosa da fare può avere al massimo {most} caratteri',
    title: 'Impossibile salvare: un titolo può avere al massimo {most} caratteri',
  },
};

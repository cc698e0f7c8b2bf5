/*
 * Provides the Norwegian wording for note search, AI labels, categories and length errors, shaped
 * by the English definition's type.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TODAY_NOTES_TEXTS } from './en';

/**
 * Guillemets surround {q} so the user's words stand apart from the sentence. The length errors
 * share {most}: a limit of 500 makes the title message end in “høyst 500 tegn”. Renaming a
 * placeholder here would part it from the name used in its sibling messages.
 */
export const todayNotes: TextsOf<typeof TODAY_NOTES_TEXTS> = {
  search: {
    placeholder: 'Søk i notatene dine',
    emptyTitle: 'Ingen notater passer',
    emptyBody: 'Ingenting her passer til «{q}». Prøv andre ord, eller tøm søket.',
    emptyAction: 'Tøm søket',
    emptySearchAll: 'Søk overalt etter «{q}»',
    recentTitle: 'Siste søk',
    recentClear: 'Tøm',
  },
  listMore: 'Vis {count} til',
  listFold: 'Vis færre',
  removeTag: 'Fjern emneordet',
  highlights: '{name} · Det viktigste',
  keyNote: 'Viktig KI-notat',
  aiSuggestions: 'Forslag fra KI',
  noteChatAiTitle: 'Notatchat · Forslag fra KI',
  categories: {
    ideas: 'Idé',
    analysis: 'Analyse',
    coding: 'Kode',
    writing: 'Skriving',
    tasks: 'Oppgave',
    reads: 'Lesing',
  },
  chatHint: 'Be om ideer, et sammendrag eller neste steg.',
  tooLong: {
    note: 'Kunne ikke lagre: et notat kan ha høyst {most} tegn',
    task: 'Kunne ikke lagre: et gjøremål kan ha høyst {most} tegn',
    title: 'Kunne ikke lagre: en tittel kan ha høyst {most} tegn',
  },
};

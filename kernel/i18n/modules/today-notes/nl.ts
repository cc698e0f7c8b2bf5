/*
 * Carries the Dutch wording for the notes screens; the English module is a type-only import, so it
 * adds no runtime dependency here.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TODAY_NOTES_TEXTS } from './en';

/**
 * The query is wrapped in curly single quotes, which are ordinary characters inside a
 * straight-quoted string; typing straight ones would end the literal early. Placeholders stay as
 * written until filled elsewhere: with a count of 5, listMore reads “Nog 5 tonen”.
 */
export const todayNotes: TextsOf<typeof TODAY_NOTES_TEXTS> = {
  search: {
    placeholder: 'Zoek in je notities',
    emptyTitle: 'Geen notitie past hierbij',
    emptyBody: 'Niets komt overeen met ‘{q}’. Probeer andere woorden of wis de zoekopdracht.',
    emptyAction: 'Zoekopdracht wissen',
    emptySearchAll: 'Overal zoeken naar ‘{q}’',
    recentTitle: 'Recent gezocht',
    recentClear: 'Wissen',
  },
  listMore: 'Nog {count} tonen',
  listFold: 'Inklappen',
  removeTag: 'Tag verwijderen',
  highlights: '{name} · Hoofdpunten',
  keyNote: 'AI-kernnotitie',
  aiSuggestions: 'AI-suggesties',
  noteChatAiTitle: 'Notitiechat · AI-suggesties',
  categories: {
    ideas: 'Idee',
    analysis: 'Analyse',
    coding: 'Code',
    writing: 'Schrijven',
    tasks: 'Taak',
    reads: 'Lezen',
  },
  chatHint: 'Vraag om ideeën, een samenvatting of de volgende stap.',
  tooLong: {
    note: 'Opslaan mislukt: een notitie mag hooguit {most} tekens hebben',
    task: 'Opslaan mislukt: een taak mag hooguit {most} tekens hebben',
    title: 'Opslaan mislukt: een titel mag hooguit {most} tekens hebben',
  },
};

/*
 * Supplies the Swedish wording for searching notes, AI suggestions, categories and refused saves,
 * following the type of the English definition.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TODAY_NOTES_TEXTS } from './en';

/**
 * Swedish uses the same ” mark on both sides of a quotation, so the matching pair around {q} is
 * intended and should not be turned into an opening and closing pair. A count of 5 makes listMore
 * read “Visa 5 till”.
 */
export const todayNotes: TextsOf<typeof TODAY_NOTES_TEXTS> = {
  search: {
    placeholder: 'Sök i dina anteckningar',
    emptyTitle: 'Ingen anteckning matchar',
    emptyBody: 'Inget här matchar ”{q}”. Prova andra ord eller rensa sökningen.',
    emptyAction: 'Rensa sökning',
    emptySearchAll: 'Sök överallt efter ”{q}”',
    recentTitle: 'Senaste sökningar',
    recentClear: 'Rensa',
  },
  listMore: 'Visa {count} till',
  listFold: 'Visa färre',
  removeTag: 'Ta bort taggen',
  highlights: '{name} · Det viktigaste',
  keyNote: 'Viktig AI-anteckning',
  aiSuggestions: 'Förslag från AI',
  noteChatAiTitle: 'Anteckningschatt · Förslag från AI',
  categories: {
    ideas: 'Idé',
    analysis: 'Analys',
    coding: 'Kod',
    writing: 'Skrivande',
    tasks: 'Uppgift',
    reads: 'Läsning',
  },
  chatHint: 'Be om idéer, en sammanfattning eller nästa steg.',
  tooLong: {
    note: 'Det gick inte att spara: en anteckning får ha högst {most} tecken',
    task: 'Det gick inte att spara: en uppgift får ha högst {most} tecken',
    title: 'Det gick inte att spara: en rubrik får ha högst {most} tecken',
  },
};

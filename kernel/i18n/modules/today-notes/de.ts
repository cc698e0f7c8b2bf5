/*
 * Supplies the German wording for searching notes, folding the list, AI labels, categories and the
 * messages shown when a text is too long to save.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TODAY_NOTES_TEXTS } from './en';

/**
 * German quotation marks open low and close high, so „{q}“ is a correct pair even though its
 * closing mark is the one English opens with. The query appears in both emptyBody and
 * emptySearchAll; a limit of 200 gives "höchstens 200 Zeichen pro Notiz".
 */
export const todayNotes: TextsOf<typeof TODAY_NOTES_TEXTS> = {
  search: {
    placeholder: 'Notizen durchsuchen',
    emptyTitle: 'Keine Notiz passt dazu',
    emptyBody: 'Zu „{q}“ gibt es hier nichts. Versuch andere Wörter oder lösche die Suche.',
    emptyAction: 'Suche löschen',
    emptySearchAll: 'Überall nach „{q}“ suchen',
    recentTitle: 'Letzte Suchen',
    recentClear: 'Löschen',
  },
  listMore: '{count} weitere anzeigen',
  listFold: 'Einklappen',
  removeTag: 'Tag entfernen',
  highlights: '{name} · Das Wichtigste',
  keyNote: 'Wichtige KI-Notiz',
  aiSuggestions: 'KI-Vorschläge',
  noteChatAiTitle: 'Notiz-Chat · KI-Vorschläge',
  categories: {
    ideas: 'Idee',
    analysis: 'Analyse',
    coding: 'Code',
    writing: 'Schreiben',
    tasks: 'Aufgabe',
    reads: 'Lesen',
  },
  chatHint: 'Frag nach Ideen, einer Zusammenfassung oder dem nächsten Schritt.',
  tooLong: {
    note: 'Speichern nicht möglich: höchstens {most} Zeichen pro Notiz',
    task: 'Speichern nicht möglich: höchstens {most} Zeichen pro Aufgabe',
    title: 'Speichern nicht möglich: höchstens {most} Zeichen im Titel',
  },
};

/*
 * Supplies German prompt pieces for rewriting a message as one request: a sentence of context,
 * then the instruction.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { REFINE_TEXTS } from './en';

/**
 * "Formuliere sie" relies on the opening sentence having named die Nachricht. The trailing spaces
 * keep the joined sentences apart.
 */
export const refine: TextsOf<typeof REFINE_TEXTS> = {
  createWithKind: 'Die Nachricht wünscht sich ein Werk der Art „{kind}“. ',
  createDefault: 'Die Nachricht wünscht sich ein neues Werk. ',
  noteChat: 'Die Nachricht gehört zu einem Gespräch über eine Notiz. ',
  assistantChat: 'Die Nachricht geht an einen Assistenten. ',
  instruction:
    'Formuliere sie in derselben Sprache als eine klare, vollständige Anfrage. Behalte jeden Wunsch, jede Tatsache, alle Namen, Zahlen und Links, füge nichts Eigenes hinzu und führe sie nicht aus. Bleib unter 8000 Zeichen. Antworte nur mit der neu formulierten Anfrage, ohne Anführungszeichen oder Kommentar.',
};

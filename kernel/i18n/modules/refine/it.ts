/*
 * Supplies Italian prompt pieces for rewriting a message as one request: a sentence of context,
 * then the instruction.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { REFINE_TEXTS } from './en';

/**
 * The lo in Riscrivilo refers to il messaggio, so an opening sentence with another subject would
 * change what gets rewritten.
 */
export const refine: TextsOf<typeof REFINE_TEXTS> = {
  createWithKind: 'Il messaggio chiede una creazione di tipo “{kind}”. ',
  createDefault: 'Il messaggio chiede di creare qualcosa. ',
  noteChat: 'Il messaggio fa parte di una conversazione su una nota dell’utente. ',
  assistantChat: 'Il messaggio è per un assistente. ',
  instruction:
    'Riscrivilo nella stessa lingua come un’unica richiesta chiara e completa. Conserva ogni desiderio, fatto, nome, numero e link, non aggiungere nulla di tuo e non eseguirla. Usa meno di 8000 caratteri. Rispondi solo con la richiesta riscritta, senza virgolette né commenti.',
};

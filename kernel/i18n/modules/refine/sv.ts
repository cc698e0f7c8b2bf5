/*
 * Supplies Swedish prompt pieces for rewriting a message as one request: a sentence of context,
 * then the instruction.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { REFINE_TEXTS } from './en';

/**
 * "Skriv om det" points back to meddelandet, so each opening sentence has to name it and end in a
 * space.
 */
export const refine: TextsOf<typeof REFINE_TEXTS> = {
  createWithKind: 'Meddelandet ber om ett verk av slaget ”{kind}”. ',
  createDefault: 'Meddelandet ber om att något ska skapas. ',
  noteChat: 'Meddelandet hör till ett samtal om en av användarens anteckningar. ',
  assistantChat: 'Meddelandet är till en assistent. ',
  instruction:
    'Skriv om det på samma språk som en enda tydlig och fullständig begäran. Behåll varje önskan, fakta, namn, siffra och länk, lägg inte till något eget och utför den inte. Använd färre än 8000 tecken. Svara bara med den omskrivna begäran, utan citattecken eller kommentarer.',
};

/*
 * Supplies Norwegian prompt pieces for rewriting a message as one request: a sentence of context,
 * then the instruction.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { REFINE_TEXTS } from './en';

/**
 * "Skriv den om" points back to meldingen in the opening sentence; the trailing space keeps the
 * two sentences apart.
 */
export const refine: TextsOf<typeof REFINE_TEXTS> = {
  createWithKind: 'Meldingen ber om et verk av typen «{kind}». ',
  createDefault: 'Meldingen ber om at noe skal lages. ',
  noteChat: 'Meldingen hører til en samtale om et av brukerens notater. ',
  assistantChat: 'Meldingen er til en assistent. ',
  instruction:
    'Skriv den om på samme språk som én tydelig og fullstendig forespørsel. Behold hvert ønske, faktum, navn, tall og hver lenke, legg ikke til noe eget, og utfør den ikke. Bruk færre enn 8000 tegn. Svar bare med den omskrevne forespørselen, uten anførselstegn eller kommentarer.',
};

/*
 * Supplies Dutch prompt pieces for rewriting a message as one request: a sentence of context, then
 * the instruction.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { REFINE_TEXTS } from './en';

/**
 * "Herschrijf het" points back to het bericht, so keep that noun in each opening sentence, as well
 * as the trailing space.
 */
export const refine: TextsOf<typeof REFINE_TEXTS> = {
  createWithKind: 'Het bericht vraagt om een werk van het soort ‘{kind}’. ',
  createDefault: 'Het bericht vraagt om iets te maken. ',
  noteChat: 'Het bericht hoort bij een gesprek over een notitie van de gebruiker. ',
  assistantChat: 'Het bericht is voor een assistent. ',
  instruction:
    'Herschrijf het in dezelfde taal als één helder en volledig verzoek. Behoud elke wens, elk feit, elke naam, elk getal en elke link, voeg niets van jezelf toe en voer het niet uit. Gebruik minder dan 8000 tekens. Antwoord alleen met het herschreven verzoek, zonder aanhalingstekens of commentaar.',
};

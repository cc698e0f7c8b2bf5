/*
 * Holds the Italian wording of six debates, with one short argument for each side, typed from the
 * English definition without loading it.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_CLASHES_TEXTS } from './en';

/**
 * Keep a with the first option and b with the second: in story, a praises the cast imagined while
 * reading and b the shared tears at the film. The curly ’ in vent’anni and l’attesa avoids ending
 * the single-quoted string.
 */
export const wonderClashes: TextsOf<typeof WONDER_CLASHES_TEXTS> = {
  seat: {
    question: 'Finestrino o corridoio?',
    a: 'Volare senza guardare le nuvole? Che senso ha?',
    b: 'Libertà è non scavalcare nessuno.',
  },
  story: {
    question: 'Il libro o il film?',
    a: 'Nella mia testa il cast è sempre perfetto.',
    b: 'Due ore, popcorn, e si piange tutti insieme.',
  },
  hours: {
    question: 'Mattiniero o nottambulo?',
    a: 'Le idee migliori arrivano mentre tutti dormono.',
    b: 'Il mondo tace solo dopo mezzanotte.',
  },
  journey: {
    question: 'Visitare il passato o il futuro?',
    a: 'Vorrei sentire ridere mia nonna a vent’anni.',
    b: 'Voglio sapere come va a finire.',
  },
  boss: {
    question: 'I gatti sarebbero bravi capi?',
    a: 'Obiettivi chiari, pause lunghe, zero chiacchiere.',
    b: 'Butterebbero ogni piano giù dal tavolo.',
  },
  trip: {
    question: 'Programmare il viaggio o partire?',
    a: 'Metà della gioia è l’attesa.',
    b: 'I posti migliori non sono mai sulla lista.',
  },
};

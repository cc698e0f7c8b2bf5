/*
 * Norwegian wording for short plans, one group per type of work with its steps in order. Research
 * notes the questions, looks into them in the chat, and then checks whether the findings are
 * enough.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { LAB_PLAN_TEXTS } from './en';

/**
 * Steps use the bare infinitive, Notere or Lage, without å. The numbers in the keys give the
 * order, and analysis, writing and coding end at s2, while the remaining groups go on to s3.
 */
export const labPlan: TextsOf<typeof LAB_PLAN_TEXTS> = {
  music: {
    s1: 'Notere stil og oppbygning',
    s2: 'Lage musikken',
    s3: 'Ta planen tilbake til chatten',
  },
  visual: {
    s1: 'Notere motiv, stil og format',
    s2: 'Lage bildet',
    s3: 'Ta planen tilbake til chatten',
  },
  video: {
    s1: 'Notere lengde, opptak og fortellerstemme',
    s2: 'Lage videoen',
    s3: 'Ta planen tilbake til chatten',
  },
  app: {
    s1: 'Notere appens mål og tre funksjoner',
    s2: 'Åpne en app fra Appsenteret',
    s3: 'Bestemme om appen skal bygges videre',
  },
  research: {
    s1: 'Notere spørsmålene og det som må sjekkes',
    s2: 'Undersøke det i chatten',
    s3: 'Sjekke at funnene er nok',
  },
  analysis: {
    s1: 'Notere rammen for analysen',
    s2: 'Gjøre analysen i chatten',
  },
  writing: {
    s1: 'Notere teksttype og målgruppe',
    s2: 'Skrive utkastet i chatten',
  },
  coding: {
    s1: 'Notere de tekniske kravene',
    s2: 'Skrive planen eller koden i chatten',
  },
  general: {
    s1: 'Notere målet og rammene',
    s2: 'Finne veien dit i chatten',
    s3: 'Bekrefte før noe koster penger eller skjer i en annen app',
  },
};

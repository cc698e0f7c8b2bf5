/*
 * Dutch wording for short plans, one group per type of work with its steps in order. The app group
 * differs from the other creative ones: it opens an existing app and then asks whether to go on
 * building.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { LAB_PLAN_TEXTS } from './en';

/**
 * Steps are infinitives, usually with the verb last, as in Muziek maken. Analysis, writing and
 * coding define s1 and s2 without s3, so the number of steps must be read from the group.
 */
export const labPlan: TextsOf<typeof LAB_PLAN_TEXTS> = {
  music: {
    s1: 'Stijl en opbouw noteren',
    s2: 'Muziek maken',
    s3: 'Plan terughalen naar de chat',
  },
  visual: {
    s1: 'Onderwerp, stijl en formaat noteren',
    s2: 'Afbeelding maken',
    s3: 'Plan terughalen naar de chat',
  },
  video: {
    s1: 'Lengte, shots en voice-over noteren',
    s2: 'Video maken',
    s3: 'Plan terughalen naar de chat',
  },
  app: {
    s1: 'Doel en drie functies van de app noteren',
    s2: 'Een app uit het Appcentrum openen',
    s3: 'Kiezen of je verder bouwt aan deze app',
  },
  research: {
    s1: 'Vragen en te controleren punten noteren',
    s2: 'Onderzoek doen in de chat',
    s3: 'Nagaan of de resultaten genoeg zijn',
  },
  analysis: {
    s1: 'Opzet van de analyse noteren',
    s2: 'Analyse maken in de chat',
  },
  writing: {
    s1: 'Tekstsoort en publiek noteren',
    s2: 'Concept schrijven in de chat',
  },
  coding: {
    s1: 'Technische eisen noteren',
    s2: 'Plan of code schrijven in de chat',
  },
  general: {
    s1: 'Doel en grenzen noteren',
    s2: 'De weg ernaartoe uitwerken in de chat',
    s3: 'Bevestigen vóór betaalde acties of acties in andere apps',
  },
};

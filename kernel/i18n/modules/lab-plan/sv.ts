/*
 * Swedish wording for short plans, one group per type of work with its steps in order. Preparation
 * comes first in each group, so s1 is about notes and the actual work starts at s2.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { LAB_PLAN_TEXTS } from './en';

/**
 * Steps are imperatives, visible in Bestäm, Gör and Skriv, so an added step should not switch to
 * the infinitive. Analysis, writing and coding have two steps, and music, visual and video share
 * their last one.
 */
export const labPlan: TextsOf<typeof LAB_PLAN_TEXTS> = {
  music: {
    s1: 'Notera stil och uppbyggnad',
    s2: 'Skapa musiken',
    s3: 'Ta planen tillbaka till chatten',
  },
  visual: {
    s1: 'Notera motiv, stil och format',
    s2: 'Skapa bilden',
    s3: 'Ta planen tillbaka till chatten',
  },
  video: {
    s1: 'Notera längd, tagningar och berättarröst',
    s2: 'Skapa videon',
    s3: 'Ta planen tillbaka till chatten',
  },
  app: {
    s1: 'Notera appens mål och tre funktioner',
    s2: 'Öppna en app från Appcenter',
    s3: 'Bestäm om appen ska byggas vidare',
  },
  research: {
    s1: 'Notera frågorna och det som ska kontrolleras',
    s2: 'Gör efterforskningen i chatten',
    s3: 'Kontrollera att resultaten räcker',
  },
  analysis: {
    s1: 'Notera ramen för analysen',
    s2: 'Gör analysen i chatten',
  },
  writing: {
    s1: 'Notera texttyp och målgrupp',
    s2: 'Skriv utkastet i chatten',
  },
  coding: {
    s1: 'Notera de tekniska kraven',
    s2: 'Skriv planen eller koden i chatten',
  },
  general: {
    s1: 'Notera målet och ramarna',
    s2: 'Ta fram vägen dit i chatten',
    s3: 'Bekräfta innan något kostar eller sker i en annan app',
  },
};

/*
 * Contains the German texts for the credit usage list, with keys taken from the English table by
 * type alone.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_HISTORY_TEXTS } from './en';

/**
 * The relative times use abbreviations that fit any number: count 1 gives "vor 1 Min." and count 5
 * gives "vor 5 Min.", where the full word would need Minute or Minuten.
 */
export const computeHistory: TextsOf<typeof COMPUTE_HISTORY_TEXTS> = {
  title: 'Credit-Verbrauch',
  allApps: 'Alle Apps',
  filter: 'Nur eine App anzeigen',
  defaultApp: 'App',
  appRefine: 'App verbessert',
  payPerUse: 'Pro Nutzung',
  credits: 'Credits',
  credit: 'Credit',
  promptPrefix: 'Deine Frage:',
  justNow: 'Gerade eben',
  minutesAgo: 'vor {count} Min.',
  hoursAgo: 'vor {count} Std.',
  expired: 'Abgelaufen',
  validUntil: 'Bis {date} ({days} Tage)',
  spent: 'Verbraucht',
  refines: 'Verbesserungen',
  apps: 'Apps',
  emptyTitle: 'Noch nichts verbraucht',
  emptyBody: 'Hier steht alles, was Credits gekostet hat.',
  clear: 'Leeren',
  clearTitle: 'Ganze Liste leeren?',
  clearOneTitle: 'Liste für {name} leeren?',
  clearBody: 'Sie verschwindet von diesem Gerät. Dein Guthaben bleibt gleich.',
  prices: 'Zahlung pro Nutzung · Preise ansehen',
};

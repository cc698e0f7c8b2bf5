/*
 * Swedish strings for the credit usage list, covering labels, entry ages, validity and the prompts
 * for clearing it.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_HISTORY_TEXTS } from './en';

/**
 * The unit has separate forms, 'krediter' and 'kredit'. 'min' and 'h' are the same in singular and
 * plural, so a count of 1 gives '1 min sedan' and 5 gives '5 min sedan'.
 */
export const computeHistory: TextsOf<typeof COMPUTE_HISTORY_TEXTS> = {
  title: 'Kreditanvändning',
  allApps: 'Alla appar',
  filter: 'Visa bara en app',
  defaultApp: 'App',
  appRefine: 'App förbättrad',
  payPerUse: 'Per användning',
  credits: 'krediter',
  credit: 'kredit',
  promptPrefix: 'Du frågade:',
  justNow: 'Nyss',
  minutesAgo: '{count} min sedan',
  hoursAgo: '{count} h sedan',
  expired: 'Har gått ut',
  validUntil: 'Till {date} ({days} dagar)',
  spent: 'Använda krediter',
  refines: 'Ändringar',
  apps: 'Appar',
  emptyTitle: 'Inget använt än',
  emptyBody: 'Här listas allt som du lägger krediter på.',
  clear: 'Rensa',
  clearTitle: 'Rensa hela listan?',
  clearOneTitle: 'Rensa listan för {name}?',
  clearBody: 'Den försvinner från den här enheten. Ditt saldo ändras inte.',
  prices: 'Betala per användning · Se priser',
};

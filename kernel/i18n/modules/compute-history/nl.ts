/*
 * Dutch strings for the credit usage list, covering its labels, its entry ages and the questions
 * asked before wiping it.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_HISTORY_TEXTS } from './en';

/**
 * payPerUse is the short 'Per keer', while prices spells out 'Betalen per keer' and adds the
 * invitation to view prices, so a wording change touches both strings.
 */
export const computeHistory: TextsOf<typeof COMPUTE_HISTORY_TEXTS> = {
  title: 'Creditverbruik',
  allApps: 'Alle apps',
  filter: 'Eén app tonen',
  defaultApp: 'App',
  appRefine: 'App verbeterd',
  payPerUse: 'Per keer',
  credits: 'credits',
  credit: 'credit',
  promptPrefix: 'Je vraag:',
  justNow: 'Zojuist',
  minutesAgo: '{count} min geleden',
  hoursAgo: '{count} uur geleden',
  expired: 'Verlopen',
  validUntil: 'Tot {date} ({days} dagen)',
  spent: 'Verbruikt',
  refines: 'Verbeteringen',
  apps: 'Apps',
  emptyTitle: 'Nog niets verbruikt',
  emptyBody: 'Hier staat alles waaraan je credits uitgeeft.',
  clear: 'Wissen',
  clearTitle: 'De hele lijst wissen?',
  clearOneTitle: 'De lijst van {name} wissen?',
  clearBody: 'Hij verdwijnt van dit apparaat. Je saldo blijft gelijk.',
  prices: 'Betalen per keer · Bekijk de prijzen',
};

/*
 * Norwegian strings for the credit usage list, covering labels, entry ages, validity and the
 * prompts for deleting entries.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_HISTORY_TEXTS } from './en';

/**
 * Singular 'kreditt' and plural 'kreditter' need separate keys. Hours are shortened to 't', so a
 * count of 3 reads '3 t siden' and needs no singular or plural form.
 */
export const computeHistory: TextsOf<typeof COMPUTE_HISTORY_TEXTS> = {
  title: 'Kredittbruk',
  allApps: 'Alle apper',
  filter: 'Vis bare én app',
  defaultApp: 'App',
  appRefine: 'App forbedret',
  payPerUse: 'Per bruk',
  credits: 'kreditter',
  credit: 'kreditt',
  promptPrefix: 'Du spurte:',
  justNow: 'Akkurat nå',
  minutesAgo: '{count} min siden',
  hoursAgo: '{count} t siden',
  expired: 'Utløpt',
  validUntil: 'Til {date} ({days} dager)',
  spent: 'Brukte kreditter',
  refines: 'Forbedringer',
  apps: 'Apper',
  emptyTitle: 'Ingenting brukt ennå',
  emptyBody: 'Her står alt du bruker kreditter på.',
  clear: 'Slett',
  clearTitle: 'Slette hele listen?',
  clearOneTitle: 'Slette listen for {name}?',
  clearBody: 'Den forsvinner fra denne enheten. Saldoen din er den samme.',
  prices: 'Betal per bruk · Se priser',
};

/*
 * Italian wording for the credit usage list, from its filter and time labels to the confirmation
 * shown before clearing.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_HISTORY_TEXTS } from './en';

/**
 * credits and credit must stay distinct here ('crediti', 'credito'). The curly apostrophe in
 * 'l’elenco' does not end the single-quoted string, whereas a straight one would need escaping.
 */
export const computeHistory: TextsOf<typeof COMPUTE_HISTORY_TEXTS> = {
  title: 'Crediti usati',
  allApps: 'Tutte le app',
  filter: 'Mostra una sola app',
  defaultApp: 'App',
  appRefine: 'Miglioramento app',
  payPerUse: 'A consumo',
  credits: 'crediti',
  credit: 'credito',
  promptPrefix: 'La tua richiesta:',
  justNow: 'Adesso',
  minutesAgo: '{count} min fa',
  hoursAgo: '{count} h fa',
  expired: 'Scaduto',
  validUntil: 'Fino al {date} ({days} giorni)',
  spent: 'Crediti usati',
  refines: 'Miglioramenti',
  apps: 'App',
  emptyTitle: 'Ancora nessun credito usato',
  emptyBody: 'Qui trovi tutto ciò per cui spendi crediti.',
  clear: 'Cancella',
  clearTitle: 'Cancellare tutto l’elenco?',
  clearOneTitle: 'Cancellare l’elenco di {name}?',
  clearBody: 'Sparisce da questo dispositivo. Il saldo non cambia.',
  prices: 'A consumo · Vedi i prezzi',
};

/*
 * Holds the Spanish texts for the credit usage list, from its filter to its empty state and
 * clearing prompts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_HISTORY_TEXTS } from './en';

/**
 * The singular and plural of credit are separate keys because the number is not part of either
 * string: 1 goes with crédito, 20 with créditos. Both need translating.
 */
export const computeHistory: TextsOf<typeof COMPUTE_HISTORY_TEXTS> = {
  title: 'Uso de créditos',
  allApps: 'Todas las apps',
  filter: 'Ver solo una app',
  defaultApp: 'App',
  appRefine: 'Mejora de app',
  payPerUse: 'Pago por uso',
  credits: 'créditos',
  credit: 'crédito',
  promptPrefix: 'Tu petición:',
  justNow: 'Ahora mismo',
  minutesAgo: 'hace {count} min',
  hoursAgo: 'hace {count} h',
  expired: 'Caducado',
  validUntil: 'Hasta {date} ({days} días)',
  spent: 'Créditos usados',
  refines: 'Mejoras',
  apps: 'Apps',
  emptyTitle: 'Aún no has usado créditos',
  emptyBody: 'Aquí verás todo en lo que gastas créditos.',
  clear: 'Borrar',
  clearTitle: '¿Borrar toda la lista?',
  clearOneTitle: '¿Borrar la lista de {name}?',
  clearBody: 'Desaparece de este dispositivo. Tu saldo no cambia.',
  prices: 'Pago por uso · Ver precios',
};

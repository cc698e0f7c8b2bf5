/*
 * Supplies the Italian wording for the console that edits REZA parameters by category.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ECONOMIC_CONSOLE_TEXTS } from './en';

/**
 * The success toast states that the value was both changed and saved, so it suits only a completed
 * save. The literal 26 in subtitle and categories.all must stay in step.
 */
export const economicConsole: TextsOf<typeof ECONOMIC_CONSOLE_TEXTS> = {
  title: 'Console economica REZA',
  subtitle: 'Regolazione dei parametri REZA in tempo reale (26 controlli)',
  categories: {
    all: 'Tutti i parametri (26)',
    dev_fee: 'Sviluppo e prezzi',
    creator_share: 'Quote dei ricavi',
    cloud_service: 'Servizi cloud',
    lifecycle: 'Durata e scadenza',
    vip_privilege: 'Vantaggi VIP',
  },
  enterNewValue: 'Scrivi un nuovo valore…',
  cancel: 'Annulla',
  save: 'Salva',
  tune: 'Regola',
  toastInvalidNumber: 'Scrivi un numero valido',
  toastInvalidJson: 'Formato JSON non valido',
  toastSuccess: 'Parametro modificato e salvato',
  toastFailed: 'Modifica non riuscita',
};

/*
 * Italian labels for the list of bought apps and cloud services, with brace tokens where values
 * belong.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MY_SUBSCRIPTIONS_TEXTS } from './en';

/**
 * The day count follows its label, so 1 gives Giorni rimasti: 1 with no change of wording. The
 * date comes after "il" and so has to be a calendar date.
 */
export const mySubscriptions: TextsOf<typeof MY_SUBSCRIPTIONS_TEXTS> = {
  sheetTitle: 'I miei abbonamenti',
  subscriptionsBtn: 'Abbonamenti',
  emptyTitle: 'Nessuna app o servizio acquistato',
  emptyHint: 'Acquista app o servizi cloud con i crediti nel Centro app e li troverai qui',
  daysRemaining: 'Giorni rimasti: {days}',
  expiresAt: 'Scade il {date}',
  paidAmount: 'Pagato: {credits} crediti',
  openApp: 'Apri app',
  serviceLabels: {
    annual: 'Licenza annuale',
    customDomain: 'Dominio personale e CDN',
    vectorStorage: 'Più spazio per le conoscenze',
    dedicatedRuntime: 'Ambiente dedicato',
    cloudSnapshot: 'Copie nel cloud',
    spotlightPin: 'Posto in evidenza',
    sourceExport: 'Esportazione del codice',
    defaultService: 'Servizio cloud',
  },
};

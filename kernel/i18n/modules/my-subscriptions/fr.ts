/*
 * French labels for the list of bought apps and cloud services, with brace tokens where values
 * belong.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MY_SUBSCRIPTIONS_TEXTS } from './en';

export const mySubscriptions: TextsOf<typeof MY_SUBSCRIPTIONS_TEXTS> = {
  sheetTitle: 'Mes abonnements',
  subscriptionsBtn: 'Abonnements',
  emptyTitle: 'Aucune app ni service acheté',
  emptyHint:
    'Achetez des apps ou des services cloud avec vos crédits dans l’Espace apps\u00a0: ils apparaîtront ici',
  daysRemaining: 'Jours restants\u00a0: {days}',
  expiresAt: 'Expire le {date}',
  paidAmount: 'Payé\u00a0: {credits} crédits',
  openApp: 'Ouvrir l’app',
  serviceLabels: {
    annual: 'Licence annuelle',
    customDomain: 'Domaine personnalisé et CDN',
    vectorStorage: 'Extension des connaissances',
    dedicatedRuntime: 'Environnement dédié',
    cloudSnapshot: 'Sauvegardes cloud',
    spotlightPin: 'Mise en avant',
    sourceExport: 'Export du code source',
    defaultService: 'Service cloud',
  },
};

import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MY_SUBSCRIPTIONS_TEXTS } from './en';

export const mySubscriptions: TextsOf<typeof MY_SUBSCRIPTIONS_TEXTS> = {
  sheetTitle: 'Mes abonnements',
  subscriptionsBtn: 'Abonnements',
  emptyTitle: 'Aucun abonnement actif',
  emptyHint:
    'Achetez des apps ou des services cloud avec vos crédits dans l’Espace apps : ils apparaîtront ici',
  daysRemaining: '{days} j restants',
  expiresAt: 'Expire le : {date}',
  paidAmount: 'Payé : {credits} crédits',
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

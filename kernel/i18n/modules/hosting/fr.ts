/*
 * French texts for choosing who may use an app and what it costs: the creation price and balance,
 * the price labels and badges, then a name and description per plan.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { HOSTING_TEXTS } from './en';

export const hosting: TextsOf<typeof HOSTING_TEXTS> = {
  devCost: 'Création\u00a0: {credits} crédits (~{usd})',
  balance: 'Solde\u00a0: {balance}',
  title: 'Qui peut l’utiliser\u00a0?',
  planFree: 'Gratuit à vie',
  planYearly: '1,000 crédits/an',
  planMonthly: '{credits} crédits/mois',
  recFreeBadge: 'Recommandé',
  recYearlyBadge: '−90\u00a0% · ~10 $/an',
  plans: {
    shared_free: {
      name: 'Publique',
      description:
        'Ouverte à tous, gratuite à vie pour vous, et la moitié de chaque vente vous revient en crédits',
    },
    private_monthly_light: {
      name: 'Privée légère',
      description: 'Visible par vous seul, avec une petite puissance de calcul',
    },
    private_monthly_standard: {
      name: 'Privée standard',
      description: 'Réservée à vous, rapide même en pleine activité',
    },
    private_monthly_pro: {
      name: 'Privée pro',
      description: 'Pour les entreprises, avec une puissance de calcul dédiée à l’IA',
    },
    private_yearly: {
      name: 'Privée exclusive',
      description: 'Une année réservée à vous, 90\u00a0% moins chère (~10 $/an) et très fiable',
    },
  },
};

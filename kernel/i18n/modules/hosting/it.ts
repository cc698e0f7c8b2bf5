/*
 * Italian texts for the hosting choice: cost and balance lines, two badges, and five plans keyed
 * by plan id. The table holds strings only, and its type-only imports vanish at run time, leaving
 * it with no dependencies.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { HOSTING_TEXTS } from './en';

/**
 * The plan ids under plans are shared keys, so translate only their values. The yearly 1,000 is
 * fixed text while planMonthly has a {credits} slot; a changed yearly amount therefore means
 * editing this string.
 */
export const hosting: TextsOf<typeof HOSTING_TEXTS> = {
  devCost: 'Crearla costa {credits} crediti (~{usd})',
  balance: 'Saldo: {balance}',
  title: 'Chi può usarla?',
  planFree: 'Gratis per sempre',
  planYearly: '1,000 crediti/anno',
  planMonthly: '{credits} crediti/mese',
  recFreeBadge: 'Consigliato',
  recYearlyBadge: 'Risparmi il 90% · ~10 $/anno',
  plans: {
    shared_free: {
      name: 'Pubblica',
      description:
        'Aperta a tutti, gratis per te per sempre, e metà di ogni vendita è tua in crediti',
    },
    private_monthly_light: {
      name: 'Privata light',
      description: 'La vedi solo tu, con poca potenza di calcolo',
    },
    private_monthly_standard: {
      name: 'Privata standard',
      description: 'Solo per te, veloce anche con molto traffico',
    },
    private_monthly_pro: {
      name: 'Privata pro',
      description: 'Per le aziende, con potenza dedicata all’IA',
    },
    private_yearly: {
      name: 'Privata esclusiva',
      description: 'Un anno solo per te, il 90% in meno (~10 $/anno) e molto affidabile',
    },
  },
};

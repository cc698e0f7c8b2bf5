/*
 * Spanish texts for choosing who may use an app and what it costs: the creation price and balance,
 * the price labels and badges, then a name and description per plan.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { HOSTING_TEXTS } from './en';

/**
 * Plan names and pronouns are feminine ("Pública", "usarla") to agree with "app". Only the monthly
 * price is a placeholder; the yearly 1,000, 90 % and ~10 $ must be edited by hand.
 */
export const hosting: TextsOf<typeof HOSTING_TEXTS> = {
  devCost: 'Crearla cuesta {credits} créditos (~{usd})',
  balance: 'Saldo: {balance}',
  title: '¿Quién puede usarla?',
  planFree: 'Gratis para siempre',
  planYearly: '1,000 créditos/año',
  planMonthly: '{credits} créditos/mes',
  recFreeBadge: 'Recomendado',
  recYearlyBadge: 'Ahorra el 90 % · ~10 $/año',
  plans: {
    shared_free: {
      name: 'Pública',
      description:
        'Abierta a todos, gratis para ti para siempre, y la mitad de cada venta es tuya en créditos',
    },
    private_monthly_light: {
      name: 'Privada ligera',
      description: 'Solo la ves tú, con poca potencia de cálculo',
    },
    private_monthly_standard: {
      name: 'Privada estándar',
      description: 'Solo para ti, rápida también con mucho uso',
    },
    private_monthly_pro: {
      name: 'Privada pro',
      description: 'Para empresas, con potencia propia para IA',
    },
    private_yearly: {
      name: 'Privada exclusiva',
      description: 'Un año solo para ti, un 90 % más barato (~10 $/año) y muy fiable',
    },
  },
};

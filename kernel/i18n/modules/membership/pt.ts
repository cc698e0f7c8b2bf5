/*
 * Portuguese texts for membership plans, prices and renewal; arguments are inserted unchanged, so
 * callers pass dates and money ready for display.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MEMBERSHIP_TEXTS } from './en';

export const membership: TextsOf<typeof MEMBERSHIP_TEXTS> = {
  monthly: 'Mensal',
  yearly: 'Anual',
  basic: 'Padrão',
  basicBody: 'Crie e descubra desde o começo',
  basicFeatures: [
    'Experimente tudo o que dá para criar',
    'Navegue por “Descobrir” e todos os canais',
    'Seus favoritos e registros vão com você',
  ],
  current: 'Atual',
  // There is no wording for an empty date here; it would leave "Renova em" hanging.
  renews: (date: string) => `Renova em ${date}`,
  upgrade: 'Fazer upgrade',
  switchToYearly: 'Mudar para anual',
  switchToMonthly: 'Mudar para mensal',
  changeTier: 'Mudar para este plano',
  saveNote: (amount: string) => `Economize ${amount} por ano`,
  perMonth: (price: string) => `${price} por mês`,
  savePercent: (percent: number) => `Economize ${percent}%`,
  yearlyPitch: (amount: string) => `Mude para o anual e economize até ${amount}`,
  tierRetry: 'Verificar de novo',
  // Does handle an empty date, by switching to "starts after the current plan".
  starts: (date: string) => (date ? `Começa em ${date}` : 'Começa após o plano atual'),
  // The article "o" is fixed before the tier, so pass the bare tier name.
  runsUntil: (tier: string, date: string) =>
    `Você tem o ${tier} até ${date}. Depois disso, pode mudar.`,
};

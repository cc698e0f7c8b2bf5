/*
 * Spanish texts for membership plans, prices and renewal; dates and amounts come in already
 * formatted and are inserted as they are.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MEMBERSHIP_TEXTS } from './en';

export const membership: TextsOf<typeof MEMBERSHIP_TEXTS> = {
  monthly: 'Mensual',
  yearly: 'Anual',
  basic: 'Estándar',
  basicBody: 'Crea y descubre desde el primer momento',
  basicFeatures: [
    'Prueba todo lo que se puede crear',
    'Explora «Descubrir» y todos sus canales',
    'Tus favoritos y registros van contigo',
  ],
  current: 'Actual',
  renews: (date: string) => `Se renueva el ${date}`,
  upgrade: 'Mejorar plan',
  switchToYearly: 'Cambiar a anual',
  switchToMonthly: 'Cambiar a mensual',
  changeTier: 'Cambiar a este nivel',
  saveNote: (amount: string) => `Ahorra ${amount} al año`,
  perMonth: (price: string) => `${price} al mes`,
  // Takes whole percent, so 20 gives "Ahorra un 20 %".
  savePercent: (percent: number) => `Ahorra un ${percent} %`,
  yearlyPitch: (amount: string) => `Pásate al plan anual y ahorra hasta ${amount}`,
  tierRetry: 'Comprobar de nuevo',
  // An empty date switches to "starts after your current plan", so the sentence never ends on a
  // bare "el".
  starts: (date: string) => (date ? `Empieza el ${date}` : 'Empieza tras tu plan actual'),
  // Both parameters are strings, so the compiler won't notice if tier and date are swapped.
  runsUntil: (tier: string, date: string) =>
    `Tienes ${tier} hasta el ${date}. Después podrás cambiar.`,
};

import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MEMBERSHIP_TEXTS } from './en';

export const membership: TextsOf<typeof MEMBERSHIP_TEXTS> = {
  monthly: 'Mensuel',
  yearly: 'Annuel',
  basic: 'Standard',
  basicBody: 'Créer et découvrir, sans attendre',
  basicFeatures: [
    'Toutes les créations à essayer',
    '«\u00a0Découvrir\u00a0» et toutes ses chaînes',
    'Vos favoris et vos données vous suivent',
  ],
  current: 'Actuelle',
  renews: (date: string) => `Renouvellement le ${date}`,
  upgrade: 'Passer à cette formule',
  switchToYearly: 'Passer à l’annuel',
  switchToMonthly: 'Passer au mensuel',
  changeTier: 'Choisir cette formule',
  saveNote: (amount: string) => `${amount} d’économie par an`,
  perMonth: (price: string) => `${price} par mois`,
  // The minus sign is part of the text, so pass a positive number: 20 gives "−20 %". The
  // non-breaking space keeps number and sign on one line.
  savePercent: (percent: number) => `−${percent}\u00a0%`,
  yearlyPitch: (amount: string) => `Passez à l’annuel et économisez jusqu’à ${amount}`,
  tierRetry: 'Vérifier à nouveau',
  // An empty date falls back to "starts after the current plan".
  starts: (date: string) => (date ? `Débute le ${date}` : 'Débute après la formule actuelle'),
  runsUntil: (tier: string, date: string) =>
    `Vous avez ${tier} jusqu’au ${date}. Vous pourrez changer ensuite.`,
};

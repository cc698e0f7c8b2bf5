/*
 * Italian texts for membership plans, prices and renewal; the functions only wrap words around
 * strings that are already formatted.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MEMBERSHIP_TEXTS } from './en';

export const membership: TextsOf<typeof MEMBERSHIP_TEXTS> = {
  monthly: 'Mensile',
  yearly: 'Annuale',
  basic: 'Standard',
  basicBody: 'Crea e scopri fin da subito',
  basicFeatures: [
    'Prova tutto ciò che si può creare',
    'Sfoglia “Scopri” e tutti i suoi canali',
    'Preferiti e dati ti seguono',
  ],
  current: 'Attuale',
  renews: (date: string) => `Si rinnova il ${date}`,
  upgrade: 'Passa a questo',
  switchToYearly: 'Passa all’annuale',
  switchToMonthly: 'Passa al mensile',
  changeTier: 'Scegli questo livello',
  saveNote: (amount: string) => `Risparmi ${amount} l’anno`,
  perMonth: (price: string) => `${price} al mese`,
  // The article "il" belongs to the text, so only the number is passed: 20 gives "Risparmi il
  // 20%".
  savePercent: (percent: number) => `Risparmi il ${percent}%`,
  yearlyPitch: (amount: string) => `Passa all’annuale e risparmia fino a ${amount}`,
  tierRetry: 'Controlla di nuovo',
  // An empty date is falsy and yields "starts after the current plan".
  starts: (date: string) => (date ? `Inizia il ${date}` : 'Inizia dopo il piano attuale'),
  // Argument order is tier, then date; both are strings, so a swap still compiles.
  runsUntil: (tier: string, date: string) => `Hai ${tier} fino al ${date}. Poi potrai cambiare.`,
};

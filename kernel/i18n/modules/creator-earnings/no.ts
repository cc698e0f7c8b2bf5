/*
 * Norwegian wording for the creator earnings screens: income and its sources, trading credits for
 * VIP months, the history, and the yearly price of an app. The keys follow the type of the English
 * table.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATOR_EARNINGS_TEXTS } from './en';

export const creatorEarnings: TextsOf<typeof CREATOR_EARNINGS_TEXTS> = {
  vipFree: 'Gratis med VIP',
  ptsPerYear: 'kreditter/år',
  title: 'Inntektene dine',
  totalEarned: 'Totalt tjent',
  creditsUnit: 'kreditter',
  annualShare: 'Årspris (50\u00a0%)',
  aiShare: 'KI-kall (10\u00a0%)',
  available: 'Tilgjengelig',
  exchangeVip: 'Bytt kreditter mot VIP',
  vipSubdesc: 'Gjør inntektene om til tid som medlem',
  exchangeActionBtn: 'Bytt {cost} kreditter mot 1 måned',
  exchanging: 'Bytter…',
  insufficientBtn: 'Du mangler {diff} kreditter',
  insufficientToast: 'For få kreditter ({current} / {needed})',
  exchangeSuccess: 'Du har fått 1 måned {name}',
  exchangeFailed: 'Byttet gikk ikke. Prøv igjen senere',
  networkError: 'Nettverksfeil. Prøv igjen',
  recentHistory: 'Siste inntekter',
  noHistory: 'Ingen inntekter ennå. Publiser gode apper og tjen kreditter.',
  pts: 'kreditter',
  recordAiInference: 'KI-bruk i appen',
  recordAnnualSubscription: 'Årsbruk av appen',
  devEarningsBtn: 'Inntekter',
  pricingTitle: 'Årspris for appen',
  customCredits: 'Egen pris:',
  freeTierLabel: 'Gratis',
  revenueModel: 'Slik tjener du',
  freeForEveryone: 'Gratis for alle',
  reviewAlert:
    'Prisen er over 1,000 kreditter i året (~10 $). Appen blir gjennomgått ved publisering.',
  rewardNoteDesc:
    '• 50 % av årsprisen går til deg\n• 10 % av KI-kallene i appen går til deg\n• Bruk kreditter til å lage noe eller bytt dem mot VIP',
  stepDown: 'Du har allerede {held}. Med {name} ville du gått ned et nivå.',
};

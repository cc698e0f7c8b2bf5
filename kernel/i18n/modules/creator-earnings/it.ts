/*
 * Italian wording for the creator earnings screens: the balance and its sources, exchanging
 * credits for VIP time, the history, and the yearly price of an app. The keys follow the type of
 * the English table.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATOR_EARNINGS_TEXTS } from './en';

/**
 * Tokens in braces must keep their names. With current 300 and needed 500, insufficientToast reads
 * "Crediti insufficienti (300 / 500)". The 50%, 10% and 1,000 figures are plain text, so a change
 * of rates or threshold means editing them by hand. In rewardNoteDesc, each \n starts a new
 * bullet.
 */
export const creatorEarnings: TextsOf<typeof CREATOR_EARNINGS_TEXTS> = {
  vipFree: 'Gratis con VIP',
  ptsPerYear: 'crediti/anno',
  title: 'I tuoi guadagni',
  totalEarned: 'Totale guadagnato',
  creditsUnit: 'crediti',
  annualShare: 'Quota annuale (50%)',
  aiShare: 'Uso dell’IA (10%)',
  available: 'Saldo disponibile',
  exchangeVip: 'Converti crediti in VIP',
  vipSubdesc: 'Trasforma i guadagni in tempo di abbonamento',
  exchangeActionBtn: 'Converti {cost} crediti in 1 mese',
  exchanging: 'Conversione…',
  insufficientBtn: 'Ti mancano {diff} crediti',
  insufficientToast: 'Crediti insufficienti ({current} / {needed})',
  exchangeSuccess: 'Hai ottenuto 1 mese di {name}',
  exchangeFailed: 'Conversione non riuscita. Riprova più tardi',
  networkError: 'Errore di rete. Riprova',
  recentHistory: 'Guadagni recenti',
  noHistory: 'Ancora nessun guadagno. Pubblica buone app per ottenere crediti.',
  pts: 'crediti',
  recordAiInference: 'Uso dell’IA nell’app',
  recordAnnualSubscription: 'Uso annuale dell’app',
  devEarningsBtn: 'Guadagni',
  pricingTitle: 'Prezzo annuale dell’app',
  customCredits: 'Altro importo:',
  freeTierLabel: 'Gratis',
  revenueModel: 'Come guadagni',
  freeForEveryone: 'Gratis per tutti',
  reviewAlert:
    'Il prezzo supera 1,000 crediti all’anno (~10 $). Verrà controllato alla pubblicazione.',
  rewardNoteDesc:
    '• Il 50% del prezzo annuale va a te\n• Ricevi il 10% dell’uso dell’IA nell’app\n• Usa i crediti per creare o per ottenere il VIP',
  stepDown: 'Hai già {held}. Con {name} scenderesti di livello.',
};

/*
 * Supplies the Italian wording for the purchase flow, from the guest prompt through payment
 * progress to restored purchases and tier perks. Most entries are fixed strings; those that need a
 * value are arrow functions whose result depends on nothing but their argument. Restore wording
 * comes in two layers: short phrases for a membership, packs or further purchases, and full
 * messages that take ready-made names. The caller builds the names first and then passes them on.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PAY_MODULE_TEXTS } from './en';

/**
 * The '{first}' and '{last}' marks in restore.and sit in ordinary quotes, so JavaScript leaves
 * them as they are; the code that reads the text has to replace them, and renaming a mark here
 * would break that.
 */
export const payModule: TextsOf<typeof PAY_MODULE_TEXTS> = {
  guest: {
    guestTitle: 'Accedi per vedere i tuoi crediti',
    guestBody:
      'Crediti e abbonamento seguono il tuo account. I prezzi sono visibili a tutti; dopo l’accesso qui trovi il tuo saldo.',
    guestAction: 'Accedi',
    elsewhereTitle: 'Completa l’acquisto nell’app dello store',
    elsewhereBody:
      'Paga nella versione App Store o Google Play. Tutto arriva su questo stesso account: abbonamento e crediti vengono con te.',
  },
  hold: {
    current: 'Piano attuale',
    holding: 'Hai già questo piano',
    signIn: 'Accedi per continuare',
    webPayPrefix: 'Apri il pagamento sicuro',
    webOpening: 'Preparo il pagamento…',
    webOpened: 'Pagina di pagamento aperta. Torna qui dopo aver pagato per verificare',
    webVerify: 'Ho pagato · Verifica',
    webVerifying: 'Verifico…',
    webPending: 'Non ancora arrivato. Completa il pagamento e verifica di nuovo',
    storePending: 'Lo store sta ancora confermando. Riceverai una ricevuta appena arriva',
    webOpenFailed: 'La pagina di pagamento non si è aperta. Tocca di nuovo',
    // No mapping is done on the channel: whatever string comes in is shown after 'Pagato con'.
    paidVia: (channel) => `Pagato con ${channel}`,
    close: 'Chiudi',
    closeSettling: 'Chiudi, il pagamento continua',
    settlingOnClose: 'Il pagamento è ancora in corso. Riceverai una ricevuta appena arriva',
    settlingHold: 'Pagamento in corso. Disponibile appena finisce',
  },
  restore: {
    // Noun and participle agree in number, hence two texts: '1 acquisto ripristinato' against '2
    // acquisti ripristinati'.
    done: (count) => (count === 1 ? '1 acquisto ripristinato' : `${count} acquisti ripristinati`),
    doneNamed: (names) => `Ripristinato: ${names}`,
    // Tells the user that the purchase landed on the account used before; the count rule is the
    // same as in done.
    doneNotYours: (count) =>
      count === 1
        ? '1 acquisto ripristinato sull’account usato prima'
        : `${count} acquisti ripristinati sull’account usato prima`,
    doneNamedNotYours: (names) => `Ripristinato sull’account usato prima: ${names}`,
    membership: (tier) => `abbonamento ${tier}`,
    // 'pacchetto' becomes 'pacchetti' while 'di crediti' stays: 3 gives '3 pacchetti di crediti'.
    packs: (count) => (count === 1 ? '1 pacchetto di crediti' : `${count} pacchetti di crediti`),
    // Word order changes as well as the endings: 1 gives '1 altro acquisto', while 3 gives 'altri
    // 3 acquisti', so the number cannot simply be put in front of a shared text.
    others: (count) => (count === 1 ? '1 altro acquisto' : `altri ${count} acquisti`),
    and: '{first} e {last}',
  },
  powerUsagePerks: [
    'Zodoru Diduru: ragionamento profondo e immagini immediate',
    'Agenti che collaborano e flussi automatici',
    'Esportazione in 4K/8K e contesto molto lungo',
    'Crediti senza scadenza, subito disponibili',
  ],
  tiers: {
    free: {
      name: 'GRATIS',
      features: ['Zodoru Diduru, funzioni base', 'Note IA immediate', 'Sincronizzazione cloud'],
    },
    plus: {
      badge: 'Base',
      features: [
        'Mini app fino a $2.00 gratis (200 ZELK)',
        'Bonus doppio all’anno: +4,800 ZELK',
        'Zodoru Diduru su tutti i dispositivi',
        'Sincronizzazione cloud',
      ],
    },
    pro: {
      badge: '🔥 Popolare',
      features: [
        'Mini app fino a $5.00 gratis (500 ZELK)',
        'Bonus doppio all’anno: +14,400 ZELK',
        'Esportazioni Zodoru Diduru illimitate',
        'Priorità e oltre 1200 scenari',
      ],
    },
    max: {
      badge: '👑 Premium',
      features: [
        'Mini app fino a $50.00 gratis (5,000 ZELK)',
        'Bonus doppio all’anno: +48,000 ZELK',
        'Bacheca del team e chat IA',
        'Server dedicato ad alta priorità',
      ],
    },
    ultra: {
      badge: '⚡ Massimo',
      features: [
        'Mini app fino a $100.00 gratis (10,000 ZELK)',
        '⚡ Bonus doppio all’anno: +96,000 ZELK',
        'Aiuto per il tuo server privato',
        'Consulente personale',
      ],
    },
  },
};

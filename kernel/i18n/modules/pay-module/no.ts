/*
 * Supplies the Norwegian wording for the guest prompt, payment progress, restored purchases and
 * tier perks. While a payment is unsettled, the texts for closing and for a blocked purchase say
 * that it is still running, so the user does not take closing for cancelling. Arrow functions
 * handle the entries that need a count, tier, channel or names, and return a string with no side
 * effects. Showing the text and tracking the payment are left to the calling code.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PAY_MODULE_TEXTS } from './en';

/**
 * Functions and strings are mixed within hold and restore, so a caller must know which keys to
 * call; using paidVia as plain text would show a function instead of a sentence.
 */
export const payModule: TextsOf<typeof PAY_MODULE_TEXTS> = {
  guest: {
    guestTitle: 'Logg inn for å se kredittene dine',
    guestBody:
      'Kreditter og medlemskap følger kontoen din. Alle kan se prisene; når du er logget inn, står din egen saldo her.',
    guestAction: 'Logg inn',
    elsewhereTitle: 'Fullfør kjøpet i appen fra butikken',
    elsewhereBody:
      'Betal i versjonen fra App Store eller Google Play. Alt kommer på samme konto, og nivå og kreditter følger med.',
  },
  hold: {
    current: 'Nåværende plan',
    holding: 'Du har allerede denne planen',
    signIn: 'Logg inn for å fortsette',
    webPayPrefix: 'Åpne sikker betaling',
    webOpening: 'Gjør klar betalingen…',
    webOpened: 'Betalingssiden er åpen. Kom tilbake hit når du har betalt, og sjekk',
    webVerify: 'Jeg har betalt · Sjekk',
    webVerifying: 'Sjekker…',
    webPending: 'Ikke fremme ennå. Fullfør betalingen og sjekk igjen',
    storePending: 'Butikken bekrefter fortsatt. Du får en kvittering så snart det er klart',
    webOpenFailed: 'Betalingssiden ble ikke åpnet. Trykk igjen',
    paidVia: (channel) => `Betalt med ${channel}`,
    close: 'Lukk',
    closeSettling: 'Lukk, betalingen fortsetter',
    settlingOnClose: 'Betalingen pågår. Du får en kvittering så snart det er klart',
    settlingHold: 'Betaling pågår. Tilgjengelig igjen når den er ferdig',
  },
  restore: {
    // 'kjøp' has the same form in singular and plural, so both branches give '1 kjøp
    // gjenopprettet' for 1; the branch matters once the two wordings differ.
    done: (count) => (count === 1 ? '1 kjøp gjenopprettet' : `${count} kjøp gjenopprettet`),
    doneNamed: (names) => `Gjenopprettet: ${names}`,
    doneNotYours: (count) =>
      count === 1
        ? '1 kjøp gjenopprettet på kontoen du var logget inn på tidligere'
        : `${count} kjøp gjenopprettet på kontoen du var logget inn på tidligere`,
    // Takes names already joined into one string; it adds no separators of its own.
    doneNamedNotYours: (names) =>
      `Gjenopprettet på kontoen du var logget inn på tidligere: ${names}`,
    // The hyphen forms a compound with the tier: 'Plus' gives 'Plus-medlemskap'.
    membership: (tier) => `${tier}-medlemskap`,
    // Unlike 'kjøp', this noun does inflect, so the branch changes the result: '1 kredittpakke'
    // but '2 kredittpakker'.
    packs: (count) => (count === 1 ? '1 kredittpakke' : `${count} kredittpakker`),
    // 'til' means 'more' here, so the phrase counts what is left after the named items: 3 gives '3
    // kjøp til'.
    others: (count) => (count === 1 ? '1 kjøp til' : `${count} kjøp til`),
    and: '{first} og {last}',
  },
  powerUsagePerks: [
    'Zodoru Diduru: KI som tenker grundig og lager bilder med en gang',
    'Agenter som samarbeider og automatiske flyter',
    'Eksport i 4K/8K og svært lang kontekst',
    'Kreditter som aldri utløper og kommer med en gang',
  ],
  tiers: {
    free: {
      name: 'GRATIS',
      features: ['Zodoru Diduru, grunnfunksjoner', 'Raske KI-notater', 'Skysynk i sanntid'],
    },
    plus: {
      badge: 'Start',
      features: [
        'Miniapper opptil $2.00 gratis (200 ZELK)',
        'Dobbel bonus per år: +4,800 ZELK',
        'Zodoru Diduru på alle enheter',
        'Skysynk i sanntid',
      ],
    },
    pro: {
      badge: '🔥 Populær',
      features: [
        'Miniapper opptil $5.00 gratis (500 ZELK)',
        'Dobbel bonus per år: +14,400 ZELK',
        'Ubegrenset eksport fra Zodoru Diduru',
        'Prioritet og over 1200 scenarioer',
      ],
    },
    max: {
      badge: '👑 Premium',
      features: [
        'Miniapper opptil $50.00 gratis (5,000 ZELK)',
        'Dobbel bonus per år: +48,000 ZELK',
        'Teamtavle og KI-chat',
        'Egen server med høy prioritet',
      ],
    },
    ultra: {
      badge: '⚡ Maks',
      features: [
        'Miniapper opptil $100.00 gratis (10,000 ZELK)',
        '⚡ Dobbel bonus per år: +96,000 ZELK',
        'Hjelp med egen server',
        'Personlig rådgiver',
      ],
    },
  },
};

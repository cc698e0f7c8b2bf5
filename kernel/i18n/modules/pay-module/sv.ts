/*
 * Supplies the Swedish wording for the payment panel, from the sign-in prompt through paying and
 * restoring to the tier cards. The web payment texts follow one path: preparing, page opened, the
 * user's own claim to have paid, checking, and then a request to finish paying and check again if
 * nothing has arrived. Store payments have a separate waiting text that promises a receipt. The
 * closing texts say that payment goes on after the panel is shut, so they suit only a payment
 * still in progress.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PAY_MODULE_TEXTS } from './en';

/**
 * Parameter types for the callbacks flow in from the English texts through this annotation;
 * without it, count and names would be untyped.
 */
export const payModule: TextsOf<typeof PAY_MODULE_TEXTS> = {
  guest: {
    guestTitle: 'Logga in för att se dina krediter',
    guestBody:
      'Krediter och medlemskap följer ditt konto. Alla kan se priserna; när du loggat in visas ditt eget saldo här.',
    guestAction: 'Logga in',
    elsewhereTitle: 'Slutför köpet i appen från butiken',
    elsewhereBody:
      'Betala i versionen från App Store eller Google Play. Allt hamnar på samma konto, och nivå och krediter följer med.',
  },
  hold: {
    current: 'Nuvarande plan',
    holding: 'Du har redan den här planen',
    signIn: 'Logga in för att fortsätta',
    webPayPrefix: 'Öppna säker betalning',
    webOpening: 'Förbereder betalningen…',
    webOpened: 'Betalsidan är öppen. Kom tillbaka hit efter betalningen och kontrollera',
    webVerify: 'Jag har betalat · Kontrollera',
    webVerifying: 'Kontrollerar…',
    webPending: 'Inte framme än. Slutför betalningen och kontrollera igen',
    storePending: 'Butiken bekräftar fortfarande. Du får ett kvitto så snart det är klart',
    webOpenFailed: 'Betalsidan öppnades inte. Tryck igen',
    // Works for whatever channel name is passed, since 'med' needs no agreement with the word
    // after it.
    paidVia: (channel) => `Betalt med ${channel}`,
    close: 'Stäng',
    closeSettling: 'Stäng, betalningen fortsätter',
    settlingOnClose: 'Betalningen pågår. Du får ett kvitto så snart det är klart',
    settlingHold: 'Betalning pågår. Tillgängligt igen när den är klar',
  },
  restore: {
    // The noun 'köp' is the same in singular and plural, but the participle is not: 1 gives '1 köp
    // återställt', 2 gives '2 köp återställda'.
    done: (count) => (count === 1 ? '1 köp återställt' : `${count} köp återställda`),
    doneNamed: (names) => `Återställt: ${names}`,
    // Same agreement as in done, with the earlier account named as the place where the purchases
    // ended up.
    doneNotYours: (count) =>
      count === 1
        ? '1 köp återställt på kontot du var inloggad på tidigare'
        : `${count} köp återställda på kontot du var inloggad på tidigare`,
    doneNamedNotYours: (names) => `Återställt på kontot du var inloggad på tidigare: ${names}`,
    // Swedish joins the tier to the noun with a hyphen, so a tier of 'Pro' reads 'Pro-medlemskap';
    // a space here would split the compound.
    membership: (tier) => `${tier}-medlemskap`,
    // The noun does not change with the number: 1 gives '1 kreditpaket' and 3 gives '3
    // kreditpaket'.
    packs: (count) => (count === 1 ? '1 kreditpaket' : `${count} kreditpaket`),
    others: (count) => (count === 1 ? '1 köp till' : `${count} köp till`),
    and: '{first} och {last}',
  },
  powerUsagePerks: [
    'Zodoru Diduru: AI som tänker djupt och gör bilder direkt',
    'Agenter som samarbetar och automatiska flöden',
    'Export i 4K/8K och mycket lång kontext',
    'Krediter som aldrig går ut och kommer direkt',
  ],
  tiers: {
    free: {
      name: 'GRATIS',
      features: ['Zodoru Diduru, grundfunktioner', 'Snabba AI-anteckningar', 'Molnsynk i realtid'],
    },
    plus: {
      badge: 'Start',
      features: [
        'Miniappar upp till $2.00 gratis (200 ZELK)',
        'Dubbel bonus per år: +4,800 ZELK',
        'Zodoru Diduru på alla enheter',
        'Molnsynk i realtid',
      ],
    },
    pro: {
      badge: '🔥 Populär',
      features: [
        'Miniappar upp till $5.00 gratis (500 ZELK)',
        'Dubbel bonus per år: +14,400 ZELK',
        'Obegränsad export från Zodoru Diduru',
        'Förtur och över 1200 scenarier',
      ],
    },
    max: {
      badge: '👑 Premium',
      features: [
        'Miniappar upp till $50.00 gratis (5,000 ZELK)',
        'Dubbel bonus per år: +48,000 ZELK',
        'Teamtavla och AI-chatt',
        'Egen server med hög prioritet',
      ],
    },
    ultra: {
      badge: '⚡ Max',
      features: [
        'Miniappar upp till $100.00 gratis (10,000 ZELK)',
        '⚡ Dubbel bonus per år: +96,000 ZELK',
        'Hjälp med egen server',
        'Personlig rådgivare',
      ],
    },
  },
};

/*
 * Supplies the Dutch wording for signing in, paying on the web or through a store, restoring
 * purchases and comparing tiers. For a restore, the caller has two choices to make: give a count
 * or a list of names, and say whether the purchases went to the account used before. That yields
 * four messages, done, doneNamed, doneNotYours and doneNamedNotYours. The smaller phrases for
 * memberships, packs and further purchases can supply the names.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PAY_MODULE_TEXTS } from './en';

/**
 * The perk lists are plain arrays with no keys on their entries, so order is the one thing that
 * identifies a line; keep it when editing.
 */
export const payModule: TextsOf<typeof PAY_MODULE_TEXTS> = {
  guest: {
    guestTitle: 'Log in om je credits te zien',
    guestBody:
      'Credits en lidmaatschap horen bij je account. Iedereen ziet de prijzen; na het inloggen staat hier je eigen saldo.',
    guestAction: 'Inloggen',
    elsewhereTitle: 'Rond dit af in de app uit de store',
    elsewhereBody:
      'Betaal in de versie uit de App Store of Google Play. Alles komt op ditzelfde account; je niveau en credits gaan mee.',
  },
  hold: {
    current: 'Huidig lidmaatschap',
    holding: 'Dit heb je al',
    signIn: 'Log in om door te gaan',
    webPayPrefix: 'Veilig betalen openen',
    webOpening: 'Betaling wordt voorbereid…',
    webOpened: 'Betaalpagina geopend. Kom na het betalen hier terug om te controleren',
    webVerify: 'Betaald · Controleren',
    webVerifying: 'Controleren…',
    webPending: 'Nog niet binnen. Rond de betaling af en controleer opnieuw',
    storePending: 'De store bevestigt nog. Je krijgt een bon zodra het binnen is',
    webOpenFailed: 'De betaalpagina ging niet open. Tik nog eens',
    // The channel is placed after 'via' without translation or a check for an empty string, which
    // would leave the text ending on 'via '.
    paidVia: (channel) => `Betaald via ${channel}`,
    close: 'Sluiten',
    closeSettling: 'Sluiten, de betaling gaat door',
    settlingOnClose: 'De betaling loopt nog. Je krijgt een bon zodra het binnen is',
    settlingHold: 'De betaling loopt. Daarna weer beschikbaar',
  },
  restore: {
    // The participle 'hersteld' stays the same and the noun alone changes: '1 aankoop hersteld'
    // and '2 aankopen hersteld'.
    done: (count) => (count === 1 ? '1 aankoop hersteld' : `${count} aankopen hersteld`),
    doneNamed: (names) => `Hersteld: ${names}`,
    // Counts as done does, but points to the account of the earlier login.
    doneNotYours: (count) =>
      count === 1
        ? '1 aankoop hersteld op het account waarmee je eerder was ingelogd'
        : `${count} aankopen hersteld op het account waarmee je eerder was ingelogd`,
    doneNamedNotYours: (names) =>
      `Hersteld op het account waarmee je eerder was ingelogd: ${names}`,
    // Dutch joins the tier to the noun with a hyphen: 'Ultra' gives 'Ultra-lidmaatschap', so the
    // tier should come without trailing spaces.
    membership: (tier) => `${tier}-lidmaatschap`,
    // The singular is one compound word, and the plural doubles the k: '1 creditpakket', '3
    // creditpakketten'.
    packs: (count) => (count === 1 ? '1 creditpakket' : `${count} creditpakketten`),
    others: (count) => (count === 1 ? '1 andere aankoop' : `${count} andere aankopen`),
    and: '{first} en {last}',
  },
  powerUsagePerks: [
    'Zodoru Diduru: AI die diep nadenkt en direct beelden maakt',
    'Samenwerkende agents en automatische workflows',
    'Export in 4K/8K en heel lange context',
    'Credits verlopen nooit en zijn er direct',
  ],
  tiers: {
    free: {
      name: 'GRATIS',
      features: ['Zodoru Diduru, basisfuncties', 'Snelle AI-notities', 'Cloudsynchronisatie'],
    },
    plus: {
      badge: 'Starter',
      features: [
        'Mini-apps tot $2.00 gratis (200 ZELK)',
        'Jaarlijks dubbele bonus: +4,800 ZELK',
        'Zodoru Diduru op al je apparaten',
        'Cloudsynchronisatie',
      ],
    },
    pro: {
      badge: '🔥 Populair',
      features: [
        'Mini-apps tot $5.00 gratis (500 ZELK)',
        'Jaarlijks dubbele bonus: +14,400 ZELK',
        'Onbeperkt exporteren met Zodoru Diduru',
        'Voorrang en meer dan 1200 scenario’s',
      ],
    },
    max: {
      badge: '👑 Premium',
      features: [
        'Mini-apps tot $50.00 gratis (5,000 ZELK)',
        'Jaarlijks dubbele bonus: +48,000 ZELK',
        'Teambord en AI-chat',
        'Eigen server met hoge prioriteit',
      ],
    },
    ultra: {
      badge: '⚡ Maximaal',
      features: [
        'Mini-apps tot $100.00 gratis (10,000 ZELK)',
        '⚡ Jaarlijks dubbele bonus: +96,000 ZELK',
        'Hulp bij je eigen server',
        'Persoonlijke adviseur',
      ],
    },
  },
};

/*
 * Supplies the German wording for the payment screens: sign-in prompts, checkout states, restore
 * results and plan benefits. Fixed phrases are strings, and phrases with a channel, tier, count or
 * names are functions. The type comes from the English table, so the nesting has to match, while
 * each language picks its own plural handling inside the functions.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PAY_MODULE_TEXTS } from './en';

/**
 * Prices and bonus amounts are typed into the feature strings, so a change to an offer has to be
 * made here by hand as well.
 */
export const payModule: TextsOf<typeof PAY_MODULE_TEXTS> = {
  guest: {
    guestTitle: 'Melde dich an, um deine Credits zu sehen',
    guestBody:
      'Credits und Mitgliedschaft gehören zu deinem Konto. Die Preise sieht jeder. Nach der Anmeldung steht hier dein eigener Stand.',
    guestAction: 'Anmelden',
    elsewhereTitle: 'Das geht in der App aus dem Store',
    elsewhereBody:
      'Bezahle in der App aus dem App Store oder von Google Play. Alles landet auf demselben Konto, Stufe und Credits kommen mit.',
  },
  hold: {
    current: 'Aktueller Tarif',
    holding: 'Diesen Tarif hast du schon',
    signIn: 'Zum Fortfahren anmelden',
    webPayPrefix: 'Sichere Kasse öffnen',
    webOpening: 'Die Kasse wird vorbereitet…',
    webOpened: 'Kasse geöffnet. Komm nach dem Bezahlen zurück und prüfe hier',
    webVerify: 'Bezahlt · Prüfen',
    webVerifying: 'Wird geprüft…',
    webPending: 'Noch nicht angekommen. Bezahle fertig und prüfe dann noch einmal',
    storePending: 'Der Store bestätigt noch. Du bekommst einen Beleg, sobald alles da ist',
    webOpenFailed: 'Die Kasse ließ sich nicht öffnen. Tippe noch einmal',
    paidVia: (channel) => `Bezahlt über ${channel}`,
    close: 'Schließen',
    closeSettling: 'Schließen, die Zahlung läuft weiter',
    settlingOnClose: 'Die Zahlung läuft noch. Du bekommst einen Beleg, sobald alles da ist',
    settlingHold: 'Die Zahlung läuft. Danach geht es hier weiter',
  },
  restore: {
    // Only exactly 1 takes the singular; 0 falls to the other branch and gives '0 Käufe
    // wiederhergestellt'.
    done: (count) =>
      count === 1 ? '1 Kauf wiederhergestellt' : `${count} Käufe wiederhergestellt`,
    // The colon keeps the names out of the sentence, so they need no case ending.
    doneNamed: (names) => `Wiederhergestellt: ${names}`,
    // Names the earlier account so the user does not look for the purchase in the current one.
    doneNotYours: (count) =>
      count === 1
        ? '1 Kauf für das Konto wiederhergestellt, mit dem du vorher angemeldet warst'
        : `${count} Käufe für das Konto wiederhergestellt, mit dem du vorher angemeldet warst`,
    // Same account notice as doneNotYours, for when item names are available instead of a count.
    doneNamedNotYours: (names) =>
      `Für das Konto wiederhergestellt, mit dem du vorher angemeldet warst: ${names}`,
    // The hyphen forms a German compound: tier 'Pro' gives 'Pro-Mitgliedschaft'.
    membership: (tier) => `${tier}-Mitgliedschaft`,
    packs: (count) => (count === 1 ? '1 Credit-Paket' : `${count} Credit-Pakete`),
    // The adjective changes along with the noun, 'weiterer Kauf' against 'weitere Käufe', so both
    // forms are written out.
    others: (count) => (count === 1 ? '1 weiterer Kauf' : `${count} weitere Käufe`),
    and: '{first} und {last}',
  },
  powerUsagePerks: [
    'Zodoru Diduru: KI, die gründlich nachdenkt und sofort Bilder macht',
    'Agenten, die zusammenarbeiten, und automatische Abläufe',
    'Export in 4K/8K und sehr lange Texte',
    'Credits verfallen nie und sind sofort da',
  ],
  tiers: {
    free: {
      name: 'GRATIS',
      features: ['Zodoru Diduru, Grundfunktionen', 'Schnelle KI-Notizen', 'Cloud-Sync in Echtzeit'],
    },
    plus: {
      badge: 'Einstieg',
      features: [
        'Mini-Apps bis $2.00 gratis (200 ZELK)',
        'Jährlich doppelter Bonus: +4,800 ZELK',
        'Zodoru Diduru auf allen Geräten',
        'Cloud-Sync in Echtzeit',
      ],
    },
    pro: {
      badge: '🔥 Beliebt',
      features: [
        'Mini-Apps bis $5.00 gratis (500 ZELK)',
        'Jährlich doppelter Bonus: +14,400 ZELK',
        'Zodoru Diduru: Export ohne Limit',
        'Vorrang und über 1200 Szenarien',
      ],
    },
    max: {
      badge: '👑 Top',
      features: [
        'Mini-Apps bis $50.00 gratis (5,000 ZELK)',
        'Jährlich doppelter Bonus: +48,000 ZELK',
        'Team-Board und KI-Chat',
        'Eigener Server mit höchstem Vorrang',
      ],
    },
    ultra: {
      badge: '⚡ Maximum',
      features: [
        'Mini-Apps bis $100.00 gratis (10,000 ZELK)',
        '⚡ Jährlich doppelter Bonus: +96,000 ZELK',
        'Hilfe beim eigenen Server',
        'Persönlicher Ansprechpartner',
      ],
    },
  },
};

/*
 * Supplies the French wording for the same purchase flow: guest prompts, payment progress, restore
 * results and tier perks. In the web payment texts, the user opens a page, pays, comes back and
 * asks for a check; if nothing has arrived, the text asks them to finish and check again. The
 * store texts instead ask the user to wait for a receipt. Strings are used as they stand, and the
 * arrow functions build their text from the argument alone, so call order does not matter.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PAY_MODULE_TEXTS } from './en';

/**
 * Both imports are type-only and vanish at run time, so loading this table does not load the
 * English one. Typographic apostrophes such as the one in 'l’app' do not end a single-quoted
 * string; a straight one would need escaping.
 */
export const payModule: TextsOf<typeof PAY_MODULE_TEXTS> = {
  guest: {
    guestTitle: 'Connectez-vous pour voir vos crédits',
    guestBody:
      'Vos crédits et votre abonnement suivent votre compte. Les prix sont visibles par tous\u00a0; une fois connecté, vous verrez ici votre propre solde.',
    guestAction: 'Se connecter',
    elsewhereTitle: 'À finaliser dans l’app du store',
    elsewhereBody:
      'Payez dans la version App Store ou Google Play. Tout arrive sur ce même compte, votre abonnement et vos crédits vous suivent.',
  },
  hold: {
    current: 'Formule actuelle',
    holding: 'Vous avez déjà cette formule',
    signIn: 'Connectez-vous pour continuer',
    webPayPrefix: 'Ouvrir le paiement sécurisé',
    webOpening: 'Préparation du paiement…',
    webOpened: 'Page de paiement ouverte. Revenez ici une fois payé pour vérifier',
    webVerify: 'J’ai payé · Vérifier',
    webVerifying: 'Vérification…',
    webPending: 'Pas encore reçu. Terminez le paiement, puis vérifiez à nouveau',
    storePending: 'Le store confirme encore. Vous recevrez un reçu dès que c’est fait',
    webOpenFailed: 'La page de paiement ne s’est pas ouverte. Appuyez à nouveau',
    // The channel is inserted exactly as passed, so it must already be a name fit for display.
    paidVia: (channel) => `Payé avec ${channel}`,
    close: 'Fermer',
    closeSettling: 'Fermer, le paiement continue',
    settlingOnClose: 'Le paiement est en cours. Vous recevrez un reçu dès que c’est fait',
    settlingHold: 'Paiement en cours, disponible juste après',
  },
  restore: {
    // Only an exact 1 gets the singular: 1 gives '1 achat restauré', 4 gives '4 achats restaurés'.
    done: (count) => (count === 1 ? '1 achat restauré' : `${count} achats restaurés`),
    doneNamed: (names) => `Restauré\u00a0: ${names}`,
    // Both branches name the account used earlier, so the user does not look for the purchase in
    // the current one.
    doneNotYours: (count) =>
      count === 1
        ? '1 achat restauré sur le compte utilisé auparavant'
        : `${count} achats restaurés sur le compte utilisé auparavant`,
    doneNamedNotYours: (names) => `Restauré sur le compte utilisé auparavant\u00a0: ${names}`,
    // A bare noun phrase, meant to sit inside a longer text: 'Plus' gives 'abonnement Plus', and
    // doneNamed can turn that into 'Restauré : abonnement Plus'.
    membership: (tier) => `abonnement ${tier}`,
    packs: (count) => (count === 1 ? '1 pack de crédits' : `${count} packs de crédits`),
    // 'autre' agrees with the noun, so both words change: '1 autre achat', but '3 autres achats'.
    others: (count) => (count === 1 ? '1 autre achat' : `${count} autres achats`),
    and: '{first} et {last}',
  },
  powerUsagePerks: [
    'Zodoru Diduru\u00a0: raisonnement approfondi et images instantanées',
    'Agents qui collaborent et tâches automatisées',
    'Export 4K/8K et contexte très long',
    'Crédits sans expiration, disponibles aussitôt',
  ],
  tiers: {
    free: {
      name: 'GRATUIT',
      features: [
        'Zodoru Diduru, fonctions de base',
        'Notes IA instantanées',
        'Synchro cloud en temps réel',
      ],
    },
    plus: {
      badge: 'Découverte',
      features: [
        'Mini-apps jusqu’à $2.00 gratuites (200 ZELK)',
        'Bonus doublé à l’année\u00a0: +4,800 ZELK',
        'Zodoru Diduru sur tous vos appareils',
        'Synchro cloud en temps réel',
      ],
    },
    pro: {
      badge: '🔥 Populaire',
      features: [
        'Mini-apps jusqu’à $5.00 gratuites (500 ZELK)',
        'Bonus doublé à l’année\u00a0: +14,400 ZELK',
        'Exports Zodoru Diduru illimités',
        'File prioritaire et plus de 1200 scénarios',
      ],
    },
    max: {
      badge: '👑 Premium',
      features: [
        'Mini-apps jusqu’à $50.00 gratuites (5,000 ZELK)',
        'Bonus doublé à l’année\u00a0: +48,000 ZELK',
        'Tableau d’équipe et messagerie IA',
        'Serveur dédié à haute priorité',
      ],
    },
    ultra: {
      badge: '⚡ Ultime',
      features: [
        'Mini-apps jusqu’à $100.00 gratuites (10,000 ZELK)',
        '⚡ Bonus doublé à l’année\u00a0: +96,000 ZELK',
        'Aide au déploiement d’un serveur privé',
        'Conseiller personnel attitré',
      ],
    },
  },
};

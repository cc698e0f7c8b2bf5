/*
 * French texts for order references, the saved order history and payment results, using the formal
 * address. Fixed sentences are strings, and those that depend on a name, time, count or amount are
 * functions.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ORDER_NUMBERS_TEXTS } from './en';

export const orderNumbers: TextsOf<typeof ORDER_NUMBERS_TEXTS> = {
  withRef: (text, reference) => `${text} · Commande ${reference}`,
  withRefCopied: (text, reference) => `${text} · Commande ${reference} (copiée)`,
  lastOrder: 'Dernière commande',
  lastOrderAt: (when) => `${when} · appuyez pour copier le numéro de commande`,
  lastOrderOf: (name, when) =>
    when
      ? `${name} · ${when} · appuyez pour copier le numéro de commande`
      : `${name} · appuyez pour copier le numéro de commande`,
  lastOrderHint:
    'Appuyez pour copier le numéro de commande, à indiquer pour toute question sur cet achat',
  lastOrderCopied: 'Numéro de commande copié',
  lastOrderCopy: 'Copier',
  // Both branches are full sentences because article, adjective, noun and verb change together. A
  // count of 3 gives 'Les 3 derniers numéros de commande…', with the number between article and
  // adjective.
  historyCount: (count) =>
    count === 1
      ? 'Le dernier numéro de commande est conservé sur cet appareil'
      : `Les ${count} derniers numéros de commande sont conservés sur cet appareil`,
  historyHint: 'Appuyez sur une ligne pour copier son numéro de commande',
  orderRefLine: (reference, when) =>
    when ? `Commande ${reference} · ${when}` : `Commande ${reference}`,
  orderRefLineOf: (name, line) => `${name} · ${line}`,
  historyTakeAll: 'Copier tous les numéros de commande',
  historyTaken: (count) =>
    count === 1 ? '1 numéro de commande copié' : `${count} numéros de commande copiés`,
  historyTakeFailed: 'Copie impossible. Appuyez sur une ligne pour copier son numéro',
  landedCredits: (amount, unit) => `${amount} ${unit} ajoutés`,
  landedTier: (tier) => `${tier} est activé`,
  paidNotYours: 'Paiement effectué. Il revient au compte auquel vous étiez connecté auparavant',
  paidAsGuest: 'Vous avez payé avant de vous connecter\u00a0: déconnectez-vous pour en profiter',
  paidElsewhere: 'Paiement effectué. Il revient à la personne qui a passé commande',
};

/*
 * Norwegian texts for order numbers and payment messages. The table shares its keys' English
 * source with the other languages, through a type-only import that leaves no trace at run time.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ORDER_NUMBERS_TEXTS } from './en';

export const orderNumbers: TextsOf<typeof ORDER_NUMBERS_TEXTS> = {
  withRef: (text, reference) => `${text} · Ordre ${reference}`,
  withRefCopied: (text, reference) => `${text} · Ordre ${reference} (kopiert)`,
  lastOrder: 'Siste ordre',
  lastOrderAt: (when) => `${when} · trykk for å kopiere ordrenummeret`,
  // A time of '10:30' appears between name and hint; an empty one removes that part along with its
  // dot.
  lastOrderOf: (name, when) =>
    when
      ? `${name} · ${when} · trykk for å kopiere ordrenummeret`
      : `${name} · trykk for å kopiere ordrenummeret`,
  lastOrderHint: 'Trykk for å kopiere ordrenummeret, og oppgi det hvis du har spørsmål om kjøpet',
  lastOrderCopied: 'Ordrenummeret er kopiert',
  lastOrderCopy: 'Kopier',
  // The singular sentence carries no digit at all, while the plural one prints the count, 0
  // included.
  historyCount: (count) =>
    count === 1
      ? 'Det siste ordrenummeret lagres på denne enheten'
      : `De siste ${count} ordrenumrene lagres på denne enheten`,
  historyHint: 'Trykk på en rad for å kopiere ordrenummeret',
  orderRefLine: (reference, when) => (when ? `Ordre ${reference} · ${when}` : `Ordre ${reference}`),
  orderRefLineOf: (name, line) => `${name} · ${line}`,
  historyTakeAll: 'Kopier alle ordrenumre',
  // Here the singular keeps the digit, '1 ordrenummer kopiert', and only the noun changes in the
  // plural.
  historyTaken: (count) => (count === 1 ? '1 ordrenummer kopiert' : `${count} ordrenumre kopiert`),
  historyTakeFailed: 'Kunne ikke kopiere. Trykk på en rad for å kopiere nummeret',
  landedCredits: (amount, unit) => `${amount} ${unit} lagt til`,
  landedTier: (tier) => `${tier} er aktivt`,
  paidNotYours: 'Betalingen er fullført. Den tilhører kontoen du var logget inn på tidligere',
  paidAsGuest: 'Du betalte før du logget inn. Logg ut for å bruke det',
  paidElsewhere: 'Betalingen er fullført. Den tilhører kontoen som bestilte',
};

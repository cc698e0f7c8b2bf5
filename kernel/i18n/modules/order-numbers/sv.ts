/*
 * Swedish texts for order numbers, from the copied mark on one reference to the saved list, and
 * for payments credited to this or another account. Callers choose the entry; the functions only
 * settle optional times and plurals.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ORDER_NUMBERS_TEXTS } from './en';

export const orderNumbers: TextsOf<typeof ORDER_NUMBERS_TEXTS> = {
  withRef: (text, reference) => `${text} · Order ${reference}`,
  withRefCopied: (text, reference) => `${text} · Order ${reference} (kopierat)`,
  lastOrder: 'Senaste ordern',
  lastOrderAt: (when) => `${when} · tryck för att kopiera ordernumret`,
  // The test covers both undefined and an empty string, so neither leaves two dots in a row.
  lastOrderOf: (name, when) =>
    when
      ? `${name} · ${when} · tryck för att kopiera ordernumret`
      : `${name} · tryck för att kopiera ordernumret`,
  lastOrderHint: 'Tryck för att kopiera ordernumret och ange det om du har frågor om köpet',
  lastOrderCopied: 'Ordernumret är kopierat',
  lastOrderCopy: 'Kopiera',
  // For 1 the sentence uses 'Det senaste ordernumret' without a digit; for 3 it reads 'De senaste
  // 3 ordernumren…'.
  historyCount: (count) =>
    count === 1
      ? 'Det senaste ordernumret sparas på den här enheten'
      : `De senaste ${count} ordernumren sparas på den här enheten`,
  historyHint: 'Tryck på en rad för att kopiera ordernumret',
  orderRefLine: (reference, when) => (when ? `Order ${reference} · ${when}` : `Order ${reference}`),
  orderRefLineOf: (name, line) => `${name} · ${line}`,
  historyTakeAll: 'Kopiera alla ordernummer',
  // The noun is the same in both branches, but the participle changes from 'kopierat' to
  // 'kopierade', so the branch is still needed.
  historyTaken: (count) =>
    count === 1 ? '1 ordernummer kopierat' : `${count} ordernummer kopierade`,
  historyTakeFailed: 'Det gick inte att kopiera. Tryck på en rad för att kopiera dess nummer',
  landedCredits: (amount, unit) => `${amount} ${unit} har lagts till`,
  landedTier: (tier) => `${tier} är aktivt`,
  paidNotYours: 'Betalningen är klar. Den hör till kontot som du var inloggad på tidigare',
  paidAsGuest: 'Du betalade innan du loggade in. Logga ut för att använda det',
  paidElsewhere: 'Betalningen är klar. Den hör till kontot som gjorde beställningen',
};

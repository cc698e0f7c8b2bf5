/*
 * Italian texts for order numbers, their copy prompts and the outcome of a payment. Parts within a
 * line are separated by a middle dot, and optional parts take their dot with them.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ORDER_NUMBERS_TEXTS } from './en';

/**
 * The apostrophe in 'd’ordine' is the typographic one, which doesn't close a single-quoted string;
 * a straight one would have to be escaped.
 */
export const orderNumbers: TextsOf<typeof ORDER_NUMBERS_TEXTS> = {
  withRef: (text, reference) => `${text} · Ordine ${reference}`,
  withRefCopied: (text, reference) => `${text} · Ordine ${reference} (copiato)`,
  lastOrder: 'Ultimo ordine',
  lastOrderAt: (when) => `${when} · tocca per copiare il numero d’ordine`,
  lastOrderOf: (name, when) =>
    when
      ? `${name} · ${when} · tocca per copiare il numero d’ordine`
      : `${name} · tocca per copiare il numero d’ordine`,
  lastOrderHint:
    'Tocca per copiare il numero d’ordine e indicalo se hai domande su questo acquisto',
  lastOrderCopied: 'Numero d’ordine copiato',
  lastOrderCopy: 'Copia',
  // The verb changes with the noun, from 'resta' to 'restano', so the count picks a whole
  // sentence. Only exactly 1 is singular; 0 falls into the plural branch.
  historyCount: (count) =>
    count === 1
      ? 'Su questo dispositivo resta l’ultimo numero d’ordine'
      : `Su questo dispositivo restano gli ultimi ${count} numeri d’ordine`,
  historyHint: 'Tocca una riga per copiare il numero d’ordine',
  orderRefLine: (reference, when) =>
    when ? `Ordine ${reference} · ${when}` : `Ordine ${reference}`,
  orderRefLineOf: (name, line) => `${name} · ${line}`,
  historyTakeAll: 'Copia tutti i numeri d’ordine',
  historyTaken: (count) =>
    count === 1 ? '1 numero d’ordine copiato' : `${count} numeri d’ordine copiati`,
  historyTakeFailed: 'Copia non riuscita. Tocca una riga per copiare il suo numero',
  landedCredits: (amount, unit) => `${amount} ${unit} aggiunti`,
  landedTier: (tier) => `${tier} è attivo`,
  paidNotYours:
    'Pagamento completato. Appartiene all’account con cui avevi effettuato l’accesso prima',
  paidAsGuest: 'Hai pagato prima di accedere: esci dall’account per usarlo',
  paidElsewhere: 'Pagamento completato. Appartiene a chi ha fatto l’ordine',
};

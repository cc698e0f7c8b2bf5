/*
 * German texts for order numbers: a reference appended to other text, the latest order, the stored
 * history and the outcome of a payment. The functions only assemble strings; copying and storing
 * are left to their callers.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ORDER_NUMBERS_TEXTS } from './en';

export const orderNumbers: TextsOf<typeof ORDER_NUMBERS_TEXTS> = {
  withRef: (text, reference) => `${text} · Bestellung ${reference}`,
  withRefCopied: (text, reference) => `${text} · Bestellung ${reference} (kopiert)`,
  lastOrder: 'Letzte Bestellung',
  lastOrderAt: (when) => `${when} · tippen, um die Bestellnummer zu kopieren`,
  // Without a time the middle part goes together with its dot, so no empty segment appears between
  // name and hint. lastOrderAt has no such check and needs a real time.
  lastOrderOf: (name, when) =>
    when
      ? `${name} · ${when} · tippen, um die Bestellnummer zu kopieren`
      : `${name} · tippen, um die Bestellnummer zu kopieren`,
  lastOrderHint: 'Tippen, um die Bestellnummer zu kopieren. Gib sie bei Fragen zu diesem Kauf an',
  lastOrderCopied: 'Bestellnummer kopiert',
  lastOrderCopy: 'Kopieren',
  // For 1 the noun, article and verb are all singular, so the whole sentence is swapped. Any other
  // count, 0 included, takes the plural form with the number.
  historyCount: (count) =>
    count === 1
      ? 'Die letzte Bestellnummer bleibt auf diesem Gerät'
      : `Die letzten ${count} Bestellnummern bleiben auf diesem Gerät`,
  historyHint: 'Tippe auf eine Zeile, um die Bestellnummer zu kopieren',
  orderRefLine: (reference, when) =>
    when ? `Bestellung ${reference} · ${when}` : `Bestellung ${reference}`,
  orderRefLineOf: (name, line) => `${name} · ${line}`,
  historyTakeAll: 'Alle Bestellnummern kopieren',
  historyTaken: (count) =>
    count === 1 ? '1 Bestellnummer kopiert' : `${count} Bestellnummern kopiert`,
  historyTakeFailed: 'Kopieren nicht möglich. Tippe auf eine Zeile, um ihre Nummer zu kopieren',
  landedCredits: (amount, unit) => `${amount} ${unit} gutgeschrieben`,
  landedTier: (tier) => `${tier} ist aktiv`,
  paidNotYours:
    'Zahlung abgeschlossen. Sie gehört zu dem Konto, mit dem du vorher angemeldet warst',
  paidAsGuest: 'Du hast vor dem Anmelden bezahlt. Melde dich ab, um es zu nutzen',
  paidElsewhere: 'Zahlung abgeschlossen. Sie gehört zu dem Konto, das bestellt hat',
};

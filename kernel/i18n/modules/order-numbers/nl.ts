/*
 * Dutch texts for order numbers: naming one, prompting a copy, listing those kept on the device
 * and reporting on payments. Entries that take arguments are functions without side effects, so
 * they can be called again on every redraw.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ORDER_NUMBERS_TEXTS } from './en';

export const orderNumbers: TextsOf<typeof ORDER_NUMBERS_TEXTS> = {
  withRef: (text, reference) => `${text} · Bestelling ${reference}`,
  withRefCopied: (text, reference) => `${text} · Bestelling ${reference} (gekopieerd)`,
  lastOrder: 'Laatste bestelling',
  lastOrderAt: (when) => `${when} · tik om het bestelnummer te kopiëren`,
  // Both forms end in the same hint, so a change to its wording has to be made in each, and in
  // lastOrderAt.
  lastOrderOf: (name, when) =>
    when
      ? `${name} · ${when} · tik om het bestelnummer te kopiëren`
      : `${name} · tik om het bestelnummer te kopiëren`,
  lastOrderHint: 'Tik om het bestelnummer te kopiëren en vermeld het bij vragen over deze aankoop',
  lastOrderCopied: 'Bestelnummer gekopieerd',
  lastOrderCopy: 'Kopiëren',
  // One number takes 'blijft' and several take 'blijven', so the sentences are kept whole instead
  // of patching a noun. A count of 4 gives 'De laatste 4 bestelnummers…'.
  historyCount: (count) =>
    count === 1
      ? 'Het laatste bestelnummer blijft op dit apparaat bewaard'
      : `De laatste ${count} bestelnummers blijven op dit apparaat bewaard`,
  historyHint: 'Tik op een regel om het bestelnummer te kopiëren',
  orderRefLine: (reference, when) =>
    when ? `Bestelling ${reference} · ${when}` : `Bestelling ${reference}`,
  orderRefLineOf: (name, line) => `${name} · ${line}`,
  historyTakeAll: 'Alle bestelnummers kopiëren',
  historyTaken: (count) =>
    count === 1 ? '1 bestelnummer gekopieerd' : `${count} bestelnummers gekopieerd`,
  historyTakeFailed: 'Kopiëren is niet gelukt. Tik op een regel om dat nummer te kopiëren',
  landedCredits: (amount, unit) => `${amount} ${unit} toegevoegd`,
  landedTier: (tier) => `${tier} is actief`,
  paidNotYours: 'Betaling voltooid. Die hoort bij het account waarmee je eerder was ingelogd',
  paidAsGuest: 'Je betaalde voordat je inlogde. Log uit om het te gebruiken',
  paidElsewhere: 'Betaling voltooid. Die hoort bij het account dat heeft besteld',
};

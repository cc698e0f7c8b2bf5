/*
 * Supplies the Turkish wording for order references, copy prompts and payment outcomes, typed
 * against the English table. Entries that carry live values are functions and the rest are plain
 * strings.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ORDER_NUMBERS_TEXTS } from './en';

export const orderNumbers: TextsOf<typeof ORDER_NUMBERS_TEXTS> = {
  withRef: (text, reference) => `${text} · Sipariş ${reference}`,
  // Same text as withRef plus the copied mark, so the two must be edited together.
  withRefCopied: (text, reference) => `${text} · Sipariş ${reference} (kopyalandı)`,
  lastOrder: 'Son sipariş',
  lastOrderAt: (when) => `${when} · sipariş numarasını kopyalamak için dokun`,
  // A falsy time removes both the value and its dot, so the prompt follows the name directly.
  lastOrderOf: (name, when) =>
    when
      ? `${name} · ${when} · sipariş numarasını kopyalamak için dokun`
      : `${name} · sipariş numarasını kopyalamak için dokun`,
  lastOrderHint:
    'Sipariş numarasını kopyalamak için dokun; bu satın almayla ilgili sorularında belirt',
  lastOrderCopied: 'Sipariş numarası kopyalandı',
  lastOrderCopy: 'Kopyala',
  // Turkish keeps the noun singular after a number, so 1 and 5 share one form.
  historyCount: (count) => `Son ${count} sipariş numarası bu cihazda saklanır`,
  historyHint: 'Sipariş numarasını kopyalamak için bir satıra dokun',
  // Reference 'A1' with an empty time gives 'Sipariş A1'.
  orderRefLine: (reference, when) =>
    when ? `Sipariş ${reference} · ${when}` : `Sipariş ${reference}`,
  orderRefLineOf: (name, line) => `${name} · ${line}`,
  historyTakeAll: 'Tüm sipariş numaralarını kopyala',
  historyTaken: (count) => `${count} sipariş numarası kopyalandı`,
  historyTakeFailed: 'Kopyalanamadı. Numarayı kopyalamak için bir satıra dokun',
  landedCredits: (amount, unit) => `${amount} ${unit} eklendi`,
  landedTier: (tier) => `${tier} artık etkin`,
  paidNotYours: 'Ödeme tamamlandı. Satın alma, daha önce giriş yaptığın hesaba ait',
  paidAsGuest: 'Giriş yapmadan önce ödedin. Kullanmak için çıkış yap',
  paidElsewhere: 'Ödeme tamamlandı. Satın alma, siparişi veren hesaba ait',
};

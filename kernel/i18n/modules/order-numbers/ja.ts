/*
 * Japanese texts for order numbers, their history and payment notices. Word order differs from the
 * European tables, which works because each entry builds its whole sentence.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ORDER_NUMBERS_TEXTS } from './en';

export const orderNumbers: TextsOf<typeof ORDER_NUMBERS_TEXTS> = {
  withRef: (text, reference) => `${text} · 注文番号 ${reference}`,
  // The copied mark uses full-width brackets and no space before them, unlike the half-width form
  // in many other languages.
  withRefCopied: (text, reference) => `${text} · 注文番号 ${reference}（コピー済み）`,
  lastOrder: '最新の注文',
  lastOrderAt: (when) => `${when} · タップで注文番号をコピー`,
  lastOrderOf: (name, when) =>
    when ? `${name} · ${when} · タップで注文番号をコピー` : `${name} · タップで注文番号をコピー`,
  lastOrderHint: 'タップで注文番号をコピー。お問い合わせの際にお伝えください',
  lastOrderCopied: '注文番号をコピーしました',
  lastOrderCopy: 'コピー',
  // The counter 件 fits any number, so 1 and 5 need no separate wording.
  historyCount: (count) => `直近 ${count} 件の注文番号をこの端末に保存しています`,
  historyHint: '行をタップすると注文番号をコピーできます',
  orderRefLine: (reference, when) =>
    when ? `注文番号 ${reference} · ${when}` : `注文番号 ${reference}`,
  orderRefLineOf: (name, line) => `${name} · ${line}`,
  historyTakeAll: 'すべての注文番号をコピー',
  historyTaken: (count) => `注文番号を ${count} 件コピーしました`,
  historyTakeFailed: 'コピーできませんでした。行をタップして 1 件ずつコピーしてください',
  // The particle を attaches directly to the unit, so no space belongs between them.
  landedCredits: (amount, unit) => `${amount} ${unit}を追加しました`,
  landedTier: (tier) => `${tier} が有効になりました`,
  paidNotYours:
    'お支払いは完了しました。購入内容は、先ほどまでログインしていたアカウントに反映されます',
  paidAsGuest: 'ログイン前のお支払いです。ログアウトすると使えます',
  paidElsewhere: 'お支払いは完了しました。購入内容は、注文したアカウントに反映されます',
};

/*
 * Supplies the Traditional Chinese wording for order references, copy prompts and payment
 * outcomes, typed against the English table.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ORDER_NUMBERS_TEXTS } from './en';

export const orderNumbers: TextsOf<typeof ORDER_NUMBERS_TEXTS> = {
  withRef: (text, reference) => `${text} · 訂單 ${reference}`,
  // The full-width brackets bring their own spacing, so no blank precedes them as it does in the
  // Thai, Turkish and Vietnamese tables.
  withRefCopied: (text, reference) => `${text} · 訂單 ${reference}（已複製）`,
  lastOrder: '最近一筆訂單',
  lastOrderAt: (when) => `${when} · 點按複製訂單編號`,
  // An empty time takes its dot away with it.
  lastOrderOf: (name, when) =>
    when ? `${name} · ${when} · 點按複製訂單編號` : `${name} · 點按複製訂單編號`,
  lastOrderHint: '點按複製訂單編號，詢問這筆購買時請提供',
  lastOrderCopied: '訂單編號已複製',
  lastOrderCopy: '複製',
  historyCount: (count) => `此裝置保留最近 ${count} 個訂單編號`,
  historyHint: '點按一列即可複製訂單編號',
  // 'A1' with no time gives '訂單 A1'.
  orderRefLine: (reference, when) => (when ? `訂單 ${reference} · ${when}` : `訂單 ${reference}`),
  orderRefLineOf: (name, line) => `${name} · ${line}`,
  historyTakeAll: '複製全部訂單編號',
  historyTaken: (count) => `已複製 ${count} 個訂單編號`,
  historyTakeFailed: '無法複製，請點按某一列單獨複製',
  landedCredits: (amount, unit) => `已入帳 ${amount} ${unit}`,
  landedTier: (tier) => `${tier} 已生效`,
  paidNotYours: '付款已完成，權益屬於先前登入的帳號',
  paidAsGuest: '付款時你尚未登入，登出後即可使用',
  paidElsewhere: '付款已完成，權益屬於下單的帳號',
};

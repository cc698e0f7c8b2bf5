/*
 * Supplies the Simplified Chinese wording for order references, copy prompts and payment outcomes,
 * typed against the English table.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ORDER_NUMBERS_TEXTS } from './en';

export const orderNumbers: TextsOf<typeof ORDER_NUMBERS_TEXTS> = {
  withRef: (text, reference) => `${text} · 订单 ${reference}`,
  // The text before the bracket matches withRef; the full-width bracket needs no blank in front.
  withRefCopied: (text, reference) => `${text} · 订单 ${reference}（已复制）`,
  lastOrder: '最近一笔订单',
  lastOrderAt: (when) => `${when} · 点按复制订单号`,
  // An empty time is left out together with its dot.
  lastOrderOf: (name, when) =>
    when ? `${name} · ${when} · 点按复制订单号` : `${name} · 点按复制订单号`,
  lastOrderHint: '点按复制订单号，咨询这笔购买时请提供',
  lastOrderCopied: '订单号已复制',
  lastOrderCopy: '复制',
  // The measure word 个 fits every count, so there is no plural branch.
  historyCount: (count) => `此设备保留最近 ${count} 个订单号`,
  historyHint: '点按一行即可复制订单号',
  orderRefLine: (reference, when) => (when ? `订单 ${reference} · ${when}` : `订单 ${reference}`),
  orderRefLineOf: (name, line) => `${name} · ${line}`,
  historyTakeAll: '复制全部订单号',
  historyTaken: (count) => `已复制 ${count} 个订单号`,
  historyTakeFailed: '未能复制，请点按某一行单独复制',
  landedCredits: (amount, unit) => `已到账 ${amount} ${unit}`,
  landedTier: (tier) => `${tier} 已生效`,
  paidNotYours: '付款已完成，权益归之前登录的账号所有',
  paidAsGuest: '付款时你还没登录，退出登录后即可使用',
  paidElsewhere: '付款已完成，权益归下单的账号所有',
};

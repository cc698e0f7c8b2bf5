/*
 * Korean texts for copying order numbers and for saying what a payment unlocked or which account
 * holds it. All variable parts arrive as arguments and are placed unchanged.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ORDER_NUMBERS_TEXTS } from './en';

export const orderNumbers: TextsOf<typeof ORDER_NUMBERS_TEXTS> = {
  withRef: (text, reference) => `${text} · 주문 번호 ${reference}`,
  withRefCopied: (text, reference) => `${text} · 주문 번호 ${reference} (복사됨)`,
  lastOrder: '최근 주문',
  lastOrderAt: (when) => `${when} · 탭하여 주문 번호 복사`,
  // If the time is empty, its segment and separator are both left out.
  lastOrderOf: (name, when) =>
    when ? `${name} · ${when} · 탭하여 주문 번호 복사` : `${name} · 탭하여 주문 번호 복사`,
  lastOrderHint: '탭하여 주문 번호를 복사하고, 문의할 때 알려 주세요',
  lastOrderCopied: '주문 번호를 복사했어요',
  lastOrderCopy: '복사',
  // The counter 개 follows the number directly, and the noun has no plural form to choose, so one
  // template covers all counts.
  historyCount: (count) => `최근 주문 번호 ${count}개가 이 기기에 보관돼요`,
  historyHint: '행을 탭하면 주문 번호가 복사돼요',
  orderRefLine: (reference, when) =>
    when ? `주문 번호 ${reference} · ${when}` : `주문 번호 ${reference}`,
  orderRefLineOf: (name, line) => `${name} · ${line}`,
  historyTakeAll: '모든 주문 번호 복사',
  historyTaken: (count) => `주문 번호 ${count}개를 복사했어요`,
  historyTakeFailed: '복사하지 못했어요. 행을 탭해 하나씩 복사해 주세요',
  landedCredits: (amount, unit) => `${amount} ${unit} 충전됨`,
  landedTier: (tier) => `${tier} 이용 시작`,
  paidNotYours: '결제가 완료됐어요. 구매 내역은 이전에 로그인했던 계정에 적용돼요',
  paidAsGuest: '로그인하기 전에 결제했어요. 로그아웃하면 쓸 수 있어요',
  paidElsewhere: '결제가 완료됐어요. 구매 내역은 주문한 계정에 적용돼요',
};

/*
 * Thai functions that build the assistant's credit texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_BILLING_TEXTS } from './en';

export const assistantBilling: TextsOf<typeof ASSISTANT_BILLING_TEXTS> = {
  // A space, not a comma, separates the cost from the clause about the balance.
  insufficientBalanceMessage: (cost: number, balance: number) =>
    `เครดิตไม่พอ: คำตอบหนึ่งครั้งใช้ ${cost} คุณมี ${balance}`,
  chatNote: (cost: number, tokenNote: string) => `คำตอบแชท · ⚡${cost}${tokenNote}`,
  deepThinkingNote: (cost: number, tokenNote: string) => `คิดเชิงลึก · ⚡${cost}${tokenNote}`,
};

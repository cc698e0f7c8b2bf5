/*
 * Vietnamese functions that build the assistant's credit texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_BILLING_TEXTS } from './en';

export const assistantBilling: TextsOf<typeof ASSISTANT_BILLING_TEXTS> = {
  // The cost is stated per answer ("mỗi câu trả lời"), so pass a single reply's price.
  insufficientBalanceMessage: (cost: number, balance: number) =>
    `Không đủ tín dụng: mỗi câu trả lời tốn ${cost}, bạn còn ${balance}`,
  chatNote: (cost: number, tokenNote: string) => `Trả lời chat · ⚡${cost}${tokenNote}`,
  deepThinkingNote: (cost: number, tokenNote: string) => `Suy luận sâu · ⚡${cost}${tokenNote}`,
};

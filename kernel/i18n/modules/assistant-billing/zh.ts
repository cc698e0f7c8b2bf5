/*
 * Chinese functions that build the assistant's credit texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_BILLING_TEXTS } from './en';

export const assistantBilling: TextsOf<typeof ASSISTANT_BILLING_TEXTS> = {
  // Full-width punctuation surrounds the amounts, so only the spaces before them are ordinary
  // ones.
  insufficientBalanceMessage: (cost: number, balance: number) =>
    `算力不足：每次回复需要 ${cost}，当前余额 ${balance}`,
  chatNote: (cost: number, tokenNote: string) => `对话回复 · ⚡${cost}${tokenNote}`,
  deepThinkingNote: (cost: number, tokenNote: string) => `深度思考 · ⚡${cost}${tokenNote}`,
};

/*
 * Japanese functions that build the assistant's credit texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_BILLING_TEXTS } from './en';

export const assistantBilling: TextsOf<typeof ASSISTANT_BILLING_TEXTS> = {
  // The sentence states the cost of one answer, then the remaining balance, in parameter order.
  insufficientBalanceMessage: (cost: number, balance: number) =>
    `クレジットが足りません。回答 1 回に ${cost}、残高は ${balance} です`,
  chatNote: (cost: number, tokenNote: string) => `チャットの回答 · ⚡${cost}${tokenNote}`,
  deepThinkingNote: (cost: number, tokenNote: string) => `じっくり思考 · ⚡${cost}${tokenNote}`,
};

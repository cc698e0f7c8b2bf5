/*
 * Indonesian functions that build the assistant's credit texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_BILLING_TEXTS } from './en';

export const assistantBilling: TextsOf<typeof ASSISTANT_BILLING_TEXTS> = {
  // "kredit" follows the cost but not the balance, so (3, 1) ends "3 kredit, sisa kreditmu 1".
  insufficientBalanceMessage: (cost: number, balance: number) =>
    `Kredit tidak cukup: satu balasan ${cost} kredit, sisa kreditmu ${balance}`,
  chatNote: (cost: number, tokenNote: string) => `Balasan chat · ⚡${cost}${tokenNote}`,
  deepThinkingNote: (cost: number, tokenNote: string) =>
    `Berpikir mendalam · ⚡${cost}${tokenNote}`,
};

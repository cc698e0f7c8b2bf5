/*
 * Defines the English billing texts as functions, whose parameters the translations follow.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

export const ASSISTANT_BILLING_TEXTS = defineTexts('assistantBilling', {
  insufficientBalanceMessage: (cost: number, balance: number) =>
    `Not enough credits: a reply costs ${cost}, you have ${balance}`,
  // tokenNote is appended directly, so it brings its own separator.
  chatNote: (cost: number, tokenNote: string) => `Chat reply · ⚡${cost}${tokenNote}`,
  deepThinkingNote: (cost: number, tokenNote: string) => `Deep thinking · ⚡${cost}${tokenNote}`,
});

/*
 * Swedish functions that build the assistant's credit texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_BILLING_TEXTS } from './en';

export const assistantBilling: TextsOf<typeof ASSISTANT_BILLING_TEXTS> = {
  insufficientBalanceMessage: (cost: number, balance: number) =>
    `För få krediter: ett svar kostar ${cost}, du har ${balance}`,
  chatNote: (cost: number, tokenNote: string) => `Chattsvar · ⚡${cost}${tokenNote}`,
  // The same layout as chatNote under another label, so a format change belongs in both.
  deepThinkingNote: (cost: number, tokenNote: string) => `Djupare tänkande · ⚡${cost}${tokenNote}`,
};

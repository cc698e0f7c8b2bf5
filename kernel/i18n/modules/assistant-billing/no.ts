/*
 * Norwegian functions that build the assistant's credit texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_BILLING_TEXTS } from './en';

export const assistantBilling: TextsOf<typeof ASSISTANT_BILLING_TEXTS> = {
  // Neither amount is rounded here, so a fractional cost would appear with its decimals.
  insufficientBalanceMessage: (cost: number, balance: number) =>
    `Ikke nok kreditter: et svar koster ${cost}, du har ${balance}`,
  chatNote: (cost: number, tokenNote: string) => `Chatsvar · ⚡${cost}${tokenNote}`,
  deepThinkingNote: (cost: number, tokenNote: string) => `Dypere tenkning · ⚡${cost}${tokenNote}`,
};

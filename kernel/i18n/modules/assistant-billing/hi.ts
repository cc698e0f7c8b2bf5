/*
 * Hindi functions that build the assistant's credit texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_BILLING_TEXTS } from './en';

export const assistantBilling: TextsOf<typeof ASSISTANT_BILLING_TEXTS> = {
  // The order is cost, then balance; the types cannot catch a swap.
  insufficientBalanceMessage: (cost: number, balance: number) =>
    `क्रेडिट कम हैं: एक जवाब के लिए ${cost} चाहिए, आपके पास ${balance} हैं`,
  // tokenNote adjoins the cost directly.
  chatNote: (cost: number, tokenNote: string) => `चैट का जवाब · ⚡${cost}${tokenNote}`,
  deepThinkingNote: (cost: number, tokenNote: string) => `गहरी सोच · ⚡${cost}${tokenNote}`,
};

/*
 * Turkish functions that build the assistant's credit texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_BILLING_TEXTS } from './en';

export const assistantBilling: TextsOf<typeof ASSISTANT_BILLING_TEXTS> = {
  // No suffix is attached to either number, so vowel harmony is unaffected by the values.
  insufficientBalanceMessage: (cost: number, balance: number) =>
    `Kredi yetersiz: bir yanıt ${cost} kredi, bakiyen ${balance}`,
  chatNote: (cost: number, tokenNote: string) => `Sohbet yanıtı · ⚡${cost}${tokenNote}`,
  deepThinkingNote: (cost: number, tokenNote: string) => `Derin düşünme · ⚡${cost}${tokenNote}`,
};

/*
 * Arabic functions that build assistant billing texts from amounts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_BILLING_TEXTS } from './en';

export const assistantBilling: TextsOf<typeof ASSISTANT_BILLING_TEXTS> = {
  // Both arguments are numbers, so swapping them still compiles but misstates the balance.
  insufficientBalanceMessage: (cost: number, balance: number) =>
    `الرصيد غير كافٍ: تكلفة الرد ${cost} ورصيدك ${balance}`,
  // tokenNote follows cost without a separator.
  chatNote: (cost: number, tokenNote: string) => `رد في المحادثة · ⚡${cost}${tokenNote}`,
  deepThinkingNote: (cost: number, tokenNote: string) => `تفكير عميق · ⚡${cost}${tokenNote}`,
};

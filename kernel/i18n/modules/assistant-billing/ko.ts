/*
 * Korean functions that build the assistant's credit texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_BILLING_TEXTS } from './en';

export const assistantBilling: TextsOf<typeof ASSISTANT_BILLING_TEXTS> = {
  // The text ends on the balance itself, so no particle has to match the number.
  insufficientBalanceMessage: (cost: number, balance: number) =>
    `크레딧이 부족해요: 답변 하나에 ${cost}, 남은 크레딧은 ${balance}`,
  chatNote: (cost: number, tokenNote: string) => `채팅 답변 · ⚡${cost}${tokenNote}`,
  deepThinkingNote: (cost: number, tokenNote: string) => `심층 사고 · ⚡${cost}${tokenNote}`,
};

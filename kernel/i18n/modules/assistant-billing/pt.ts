/*
 * Portuguese functions that build the assistant's credit texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_BILLING_TEXTS } from './en';

export const assistantBilling: TextsOf<typeof ASSISTANT_BILLING_TEXTS> = {
  // The check for a shortage is not made here; the text is built for whatever cost and balance are
  // passed.
  insufficientBalanceMessage: (cost: number, balance: number) =>
    `Créditos insuficientes: uma resposta custa ${cost}, você tem ${balance}`,
  chatNote: (cost: number, tokenNote: string) => `Resposta do chat · ⚡${cost}${tokenNote}`,
  deepThinkingNote: (cost: number, tokenNote: string) =>
    `Raciocínio profundo · ⚡${cost}${tokenNote}`,
};

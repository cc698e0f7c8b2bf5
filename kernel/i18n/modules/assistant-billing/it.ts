/*
 * Italian functions that build the assistant's credit texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_BILLING_TEXTS } from './en';

export const assistantBilling: TextsOf<typeof ASSISTANT_BILLING_TEXTS> = {
  // "ne" refers back to the credits, which lets the balance stand without a noun: "ne hai 1".
  insufficientBalanceMessage: (cost: number, balance: number) =>
    `Crediti insufficienti: una risposta costa ${cost}, ne hai ${balance}`,
  chatNote: (cost: number, tokenNote: string) => `Risposta in chat · ⚡${cost}${tokenNote}`,
  deepThinkingNote: (cost: number, tokenNote: string) =>
    `Ragionamento approfondito · ⚡${cost}${tokenNote}`,
};

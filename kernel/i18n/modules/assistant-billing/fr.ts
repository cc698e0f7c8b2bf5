/*
 * French functions that build the assistant's credit texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_BILLING_TEXTS } from './en';

export const assistantBilling: TextsOf<typeof ASSISTANT_BILLING_TEXTS> = {
  insufficientBalanceMessage: (cost: number, balance: number) =>
    `Crédits insuffisants\u00a0: une réponse coûte ${cost}, vous en avez ${balance}`,
  chatNote: (cost: number, tokenNote: string) => `Réponse de l’assistant · ⚡${cost}${tokenNote}`,
  deepThinkingNote: (cost: number, tokenNote: string) =>
    `Raisonnement approfondi · ⚡${cost}${tokenNote}`,
};

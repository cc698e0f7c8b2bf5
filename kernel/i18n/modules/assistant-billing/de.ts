/*
 * German functions that build the assistant's credit texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_BILLING_TEXTS } from './en';

export const assistantBilling: TextsOf<typeof ASSISTANT_BILLING_TEXTS> = {
  // Cost comes first, then balance: (3, 1) ends "kostet 3, du hast 1".
  insufficientBalanceMessage: (cost: number, balance: number) =>
    `Nicht genug Credits: Eine Antwort kostet ${cost}, du hast ${balance}`,
  // Any space before tokenNote must come from tokenNote itself.
  chatNote: (cost: number, tokenNote: string) => `Chat-Antwort · ⚡${cost}${tokenNote}`,
  deepThinkingNote: (cost: number, tokenNote: string) =>
    `Gründliches Nachdenken · ⚡${cost}${tokenNote}`,
};

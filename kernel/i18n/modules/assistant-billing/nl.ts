/*
 * Dutch functions that build the assistant's credit texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_BILLING_TEXTS } from './en';

export const assistantBilling: TextsOf<typeof ASSISTANT_BILLING_TEXTS> = {
  insufficientBalanceMessage: (cost: number, balance: number) =>
    `Niet genoeg credits: een antwoord kost ${cost}, je hebt er ${balance}`,
  // With cost 3 and tokenNote " (x)" the note is "Chatantwoord · ⚡3 (x)"; the space comes from
  // tokenNote.
  chatNote: (cost: number, tokenNote: string) => `Chatantwoord · ⚡${cost}${tokenNote}`,
  deepThinkingNote: (cost: number, tokenNote: string) => `Diep nadenken · ⚡${cost}${tokenNote}`,
};

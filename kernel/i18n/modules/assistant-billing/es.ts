/*
 * Spanish functions that build the assistant's credit texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_BILLING_TEXTS } from './en';

export const assistantBilling: TextsOf<typeof ASSISTANT_BILLING_TEXTS> = {
  // Amounts are inserted by plain number conversion, so 1200 appears as "1200" without grouping.
  insufficientBalanceMessage: (cost: number, balance: number) =>
    `Créditos insuficientes: una respuesta cuesta ${cost}, tienes ${balance}`,
  chatNote: (cost: number, tokenNote: string) => `Respuesta del chat · ⚡${cost}${tokenNote}`,
  // Differs from chatNote in the label alone.
  deepThinkingNote: (cost: number, tokenNote: string) =>
    `Razonamiento profundo · ⚡${cost}${tokenNote}`,
};

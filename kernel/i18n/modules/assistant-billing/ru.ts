/*
 * Russian functions that build the assistant's credit texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_BILLING_TEXTS } from './en';

export const assistantBilling: TextsOf<typeof ASSISTANT_BILLING_TEXTS> = {
  // Both numbers stand without a noun after them, so no ending has to agree with the amount.
  insufficientBalanceMessage: (cost: number, balance: number) =>
    `Недостаточно кредитов: ответ стоит ${cost}, на счету ${balance}`,
  chatNote: (cost: number, tokenNote: string) => `Ответ в чате · ⚡${cost}${tokenNote}`,
  deepThinkingNote: (cost: number, tokenNote: string) => `Глубокий анализ · ⚡${cost}${tokenNote}`,
};

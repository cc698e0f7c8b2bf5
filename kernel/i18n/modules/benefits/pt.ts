/*
 * Portuguese benefits texts that call the tier a “plano”, a term kept the same across the pending
 * and both failure messages.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { BENEFITS_TEXTS } from './en';

export const benefits: TextsOf<typeof BENEFITS_TEXTS> = {
  title: 'Benefícios da assinatura',
  tierPending: 'Verificando seu plano',
  tierUnreached: 'Não foi possível verificar seu plano',
  tierRetryUnreached: 'Ainda não foi possível verificar seu plano. Tente de novo em instantes',
};

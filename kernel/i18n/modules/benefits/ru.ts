/*
 * Russian benefits texts in the formal address, calling the tier “тариф” in the pending message
 * and both failure messages alike.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { BENEFITS_TEXTS } from './en';

export const benefits: TextsOf<typeof BENEFITS_TEXTS> = {
  title: 'Преимущества подписки',
  tierPending: 'Проверяем ваш тариф',
  tierUnreached: 'Не удалось проверить ваш тариф',
  tierRetryUnreached: 'Проверить тариф пока не удаётся. Повторите попытку чуть позже',
};

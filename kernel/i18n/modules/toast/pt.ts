/*
 * Portuguese success and failure messages, typed from the English texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TOAST_TEXTS } from './en';

export const toast: TextsOf<typeof TOAST_TEXTS> = {
  done: 'Concluído',
  failed: 'Não deu certo',
};

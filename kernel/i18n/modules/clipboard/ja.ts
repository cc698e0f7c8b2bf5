/*
 * Japanese copy-failure message, typed from the English clipboard texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CLIPBOARD_TEXTS } from './en';

export const clipboard: TextsOf<typeof CLIPBOARD_TEXTS> = {
  failed: 'コピーできませんでした',
};

/*
 * Passes the English copy-failure message to defineTexts under the name 'clipboard'.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

export const CLIPBOARD_TEXTS = defineTexts('clipboard', {
  failed: 'Couldn’t copy',
});

/*
 * English status lines for unfinished store work, whose type shapes the translations.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

export const STORE_LINE_TEXTS = defineTexts('storeLine', {
  holding: {
    checkout: 'A purchase is still running in the store',
    restore: 'Your purchases are still being restored',
  },
});

import { defineTexts } from '@/kernel/i18n/define-texts';

/** What a toast says when nothing of its own text may be shown. */
export const TOAST_TEXTS = defineTexts('toast', {
  done: 'Completed',
  failed: 'That didn’t work',
});

/*
 * Registers the English venture title under the key 'venture'.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

export const VENTURE_TEXTS = defineTexts('venture', {
  title: 'Venture Accelerator',
});

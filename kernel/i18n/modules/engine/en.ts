/*
 * English engine texts, whose type the translations follow; removeAttachment builds its label from
 * a name.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

export const ENGINE_TEXTS = defineTexts('engine', {
  removeAttachment: (name: string) => `Remove ${name}`,
  tryPrefix: 'Try: ',
});

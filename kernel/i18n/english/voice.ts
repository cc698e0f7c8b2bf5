/*
 * Holds the label of the voice feature’s settings button.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

export const VOICE_TEXTS = defineTexts('voice', {
  openSettings: 'Settings',
});

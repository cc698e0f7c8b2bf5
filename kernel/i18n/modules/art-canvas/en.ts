/*
 * Defines the English canvas title under the name 'artCanvas'.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

export const ART_CANVAS_TEXTS = defineTexts('artCanvas', {
  title: 'Original Digital Art Canvas',
});

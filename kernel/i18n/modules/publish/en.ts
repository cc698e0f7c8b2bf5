/*
 * Defines the English title of the publish center under 'publish'.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

export const PUBLISH_TEXTS = defineTexts('publish', {
  centerTitle: 'Publish Center',
});

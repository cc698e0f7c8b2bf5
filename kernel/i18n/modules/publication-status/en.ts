/*
 * Defines the English publication labels whose type the translations follow.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

export const PUBLICATION_STATUS_TEXTS = defineTexts('publicationStatus', {
  pending: 'Processing',
  published: 'Live',
  withdrawn: 'Removed',
});

/*
 * Defines the English reels title and subtitle under 'reels'.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

export const REELS_TEXTS = defineTexts('reels', {
  headerTitle: 'Reels',
  entrySub: 'Short videos, one after the other',
});

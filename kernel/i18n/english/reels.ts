/*
 * Words the reels screen, where small apps are watched running and then tried.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

export const REELS_TEXTS = defineTexts('reels', {
  headerTitle: 'Reels',
  entrySub: 'Watch small apps at work, then try them',
  takeOver: 'Tap to try it yourself',
  openApp: 'Open app',
  nextApp: 'Next app',
  sample: 'Water the plants',
});

/*
 * Supplies Hindi reels texts for watching small apps and trying them.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { REELS_TEXTS } from './en';

/**
 * sample is an example phrase about watering plants.
 */
export const reels: TextsOf<typeof REELS_TEXTS> = {
  headerTitle: 'रील्स',
  entrySub: 'छोटे ऐप चलते देखें, फिर खुद आज़माएँ',
  takeOver: 'खुद आज़माने के लिए टैप करें',
  openApp: 'ऐप खोलें',
  nextApp: 'अगला ऐप',
  sample: 'पौधों को पानी देना',
};

/*
 * Supplies Russian reels texts for watching mini apps and trying them.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { REELS_TEXTS } from './en';

/**
 * openApp says just "open", without naming the app as nextApp does.
 */
export const reels: TextsOf<typeof REELS_TEXTS> = {
  headerTitle: 'Рилсы',
  entrySub: 'Посмотрите мини-приложения в деле и попробуйте сами',
  takeOver: 'Коснитесь и попробуйте сами',
  openApp: 'Открыть',
  nextApp: 'Следующее приложение',
  sample: 'Полить цветы',
};

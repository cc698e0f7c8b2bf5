/*
 * Supplies Turkish reels texts for watching small apps and trying them.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { REELS_TEXTS } from './en';

/**
 * The prompts use the informal singular, as in dene and dokun.
 */
export const reels: TextsOf<typeof REELS_TEXTS> = {
  headerTitle: 'Reels',
  entrySub: 'Küçük uygulamaları iş başında gör, sonra dene',
  takeOver: 'Kendin denemek için dokun',
  openApp: 'Uygulamayı aç',
  nextApp: 'Sonraki uygulama',
  sample: 'Çiçekleri sula',
};

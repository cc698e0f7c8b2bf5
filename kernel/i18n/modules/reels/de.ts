import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { REELS_TEXTS } from './en';

export const reels: TextsOf<typeof REELS_TEXTS> = {
  headerTitle: 'Reels',
  entrySub: 'Kurze Videos, eins nach dem anderen',
};

import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { REELS_TEXTS } from './en';

export const reels: TextsOf<typeof REELS_TEXTS> = {
  headerTitle: 'रील्स',
  entrySub: 'छोटे वीडियो, एक के बाद एक',
};

/*
 * Provides Arabic labels for six categories and two sets of eight elements.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_COLLIDER_TEXTS } from './en';

/**
 * Strings are stored in reading order, with right-to-left layout left to the display. The vowel
 * mark in الجَزر helps tell the ebb from the similarly spelt word for islands.
 */
export const wonderCollider: TextsOf<typeof WONDER_COLLIDER_TEXTS> = {
  categories: {
    place: 'مكان',
    nature: 'طبيعة',
    sound: 'صوت',
    craft: 'حرفة',
    light: 'ضوء',
    game: 'لعبة',
  },
  elementsA: {
    lighthouse: 'منارة',
    train: 'قطار الليل',
    teahouse: 'بيت الشاي',
    beehive: 'خلية نحل',
    orchestra: 'أوركسترا',
    greenhouse: 'دفيئة',
    library: 'مكتبة',
    tide: 'الجَزر',
  },
  elementsB: {
    origami: 'أوريغامي',
    neon: 'نيون',
    jazz: 'جاز',
    moss: 'طحلب',
    chess: 'شطرنج',
    stamps: 'طوابع',
    clockwork: 'آلة الساعة',
    fog: 'ضباب',
  },
};

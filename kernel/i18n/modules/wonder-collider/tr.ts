/*
 * Turkish wording for category labels and two element lists; both imports are type-only, so
 * loading it pulls in neither the English texts nor the helper module.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_COLLIDER_TEXTS } from './en';

/**
 * The annotation checks this literal against the English shape. Values carry Turkish letters such
 * as the dotless ı in Işık, so changing their case needs Turkish locale rules.
 */
export const wonderCollider: TextsOf<typeof WONDER_COLLIDER_TEXTS> = {
  categories: {
    place: 'Yer',
    nature: 'Doğa',
    sound: 'Ses',
    craft: 'Zanaat',
    light: 'Işık',
    game: 'Oyun',
  },
  elementsA: {
    lighthouse: 'Deniz feneri',
    train: 'Gece treni',
    teahouse: 'Çay evi',
    beehive: 'Arı kovanı',
    orchestra: 'Orkestra',
    greenhouse: 'Sera',
    library: 'Kütüphane',
    tide: 'Gelgit',
  },
  elementsB: {
    origami: 'Origami',
    neon: 'Neon',
    jazz: 'Caz',
    moss: 'Yosun',
    chess: 'Satranç',
    stamps: 'Pullar',
    clockwork: 'Saat',
    fog: 'Sis',
  },
};

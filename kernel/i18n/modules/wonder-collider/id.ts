/*
 * Provides Indonesian labels for the categories and both element sets.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_COLLIDER_TEXTS } from './en';

/**
 * Modifiers follow the noun, so "Night train" becomes Kereta malam and "Low tide" becomes Air
 * surut; both render the English value, which says more than the key.
 */
export const wonderCollider: TextsOf<typeof WONDER_COLLIDER_TEXTS> = {
  categories: {
    place: 'Tempat',
    nature: 'Alam',
    sound: 'Suara',
    craft: 'Kerajinan',
    light: 'Cahaya',
    game: 'Permainan',
  },
  elementsA: {
    lighthouse: 'Mercusuar',
    train: 'Kereta malam',
    teahouse: 'Rumah teh',
    beehive: 'Sarang lebah',
    orchestra: 'Orkestra',
    greenhouse: 'Rumah kaca',
    library: 'Perpustakaan',
    tide: 'Air surut',
  },
  elementsB: {
    origami: 'Origami',
    neon: 'Neon',
    jazz: 'Jazz',
    moss: 'Lumut',
    chess: 'Catur',
    stamps: 'Prangko',
    clockwork: 'Mesin jam',
    fog: 'Kabut',
  },
};

/*
 * Provides Portuguese labels for the categories and both element sets.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_COLLIDER_TEXTS } from './en';

/**
 * Trem is the Brazilian word for train, so keep later wording in that variety. Noturno and baixa
 * come from the English values, not from the keys.
 */
export const wonderCollider: TextsOf<typeof WONDER_COLLIDER_TEXTS> = {
  categories: {
    place: 'Lugar',
    nature: 'Natureza',
    sound: 'Som',
    craft: 'Ofício',
    light: 'Luz',
    game: 'Jogo',
  },
  elementsA: {
    lighthouse: 'Farol',
    train: 'Trem noturno',
    teahouse: 'Casa de chá',
    beehive: 'Colmeia',
    orchestra: 'Orquestra',
    greenhouse: 'Estufa',
    library: 'Biblioteca',
    tide: 'Maré baixa',
  },
  elementsB: {
    origami: 'Origami',
    neon: 'Neon',
    jazz: 'Jazz',
    moss: 'Musgo',
    chess: 'Xadrez',
    stamps: 'Selos',
    clockwork: 'Relojoaria',
    fog: 'Neblina',
  },
};

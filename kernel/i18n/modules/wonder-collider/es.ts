/*
 * Provides Spanish labels for the categories and both element sets, as a plain object.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_COLLIDER_TEXTS } from './en';

/**
 * The label for tide is Marea baja, not just marea, because the English value is "Low tide"; train
 * likewise keeps its night in Tren nocturno.
 */
export const wonderCollider: TextsOf<typeof WONDER_COLLIDER_TEXTS> = {
  categories: {
    place: 'Lugar',
    nature: 'Naturaleza',
    sound: 'Sonido',
    craft: 'Oficio',
    light: 'Luz',
    game: 'Juego',
  },
  elementsA: {
    lighthouse: 'Faro',
    train: 'Tren nocturno',
    teahouse: 'Casa de té',
    beehive: 'Colmena',
    orchestra: 'Orquesta',
    greenhouse: 'Invernadero',
    library: 'Biblioteca',
    tide: 'Marea baja',
  },
  elementsB: {
    origami: 'Origami',
    neon: 'Neón',
    jazz: 'Jazz',
    moss: 'Musgo',
    chess: 'Ajedrez',
    stamps: 'Sellos',
    clockwork: 'Relojería',
    fog: 'Niebla',
  },
};

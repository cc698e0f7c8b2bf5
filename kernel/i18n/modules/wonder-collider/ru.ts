/*
 * Provides Russian labels for the categories and both element sets.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_COLLIDER_TEXTS } from './en';

/**
 * Ночной поезд and Отлив translate "Night train" and "Low tide", the values in en.ts; the keys
 * train and tide stay in English as lookup names.
 */
export const wonderCollider: TextsOf<typeof WONDER_COLLIDER_TEXTS> = {
  categories: {
    place: 'Место',
    nature: 'Природа',
    sound: 'Звук',
    craft: 'Ремесло',
    light: 'Свет',
    game: 'Игра',
  },
  elementsA: {
    lighthouse: 'Маяк',
    train: 'Ночной поезд',
    teahouse: 'Чайная',
    beehive: 'Улей',
    orchestra: 'Оркестр',
    greenhouse: 'Оранжерея',
    library: 'Библиотека',
    tide: 'Отлив',
  },
  elementsB: {
    origami: 'Оригами',
    neon: 'Неон',
    jazz: 'Джаз',
    moss: 'Мох',
    chess: 'Шахматы',
    stamps: 'Марки',
    clockwork: 'Часы',
    fog: 'Туман',
  },
};

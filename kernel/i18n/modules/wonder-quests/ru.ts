/*
 * Contains the Russian wonder quests, giving each task a badge, a title and a description.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_QUESTS_TEXTS } from './en';

/**
 * The door task uses the polite plural commands "Нарисуйте" and "намекните". "она" in the moon
 * text agrees with the feminine "луна", and the bus number is an ordinal in the genitive,
 * "девятого", so a different number needs the right case ending too.
 */
export const wonderQuests: TextsOf<typeof WONDER_QUESTS_TEXTS> = {
  door: {
    badge: 'Картинка',
    title: 'Дверь для мышки',
    description: 'Нарисуйте самую маленькую дверь в городе и намекните, кто за ней живёт',
  },
  kettle: {
    badge: 'Музыка',
    title: 'Увертюра для чайника',
    description: 'Тридцать секунд музыки, которая начинается с кипящего чайника',
  },
  sock: {
    badge: 'Видео',
    title: 'Куда уходят носки',
    description: 'Десятисекундный фильм о большом приключении одного носка',
  },
  bus: {
    badge: 'Комикс',
    title: 'Герой девятого автобуса',
    description: 'Четыре кадра о том, кто спасает утро лишним билетом',
  },
  moon: {
    badge: 'Текст',
    title: 'Письмо луне',
    description: 'Пять строк о том, что она пропустила здесь, внизу',
  },
  plant: {
    badge: 'Приложение',
    title: 'Радио для растений',
    description: 'Приложение, которое здоровается с цветами и напоминает о поливе',
  },
};

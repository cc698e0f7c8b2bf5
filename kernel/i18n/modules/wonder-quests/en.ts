/*
 * Defines the English wonder quests and, through the type of the result, the shape that the
 * translations are checked against.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * The name 'wonderQuests' passed here is also the export name in each translation, so rename them
 * together. Adding or renaming a quest or field changes the type the translations use, so they
 * need the same edit.
 */
export const WONDER_QUESTS_TEXTS = defineTexts('wonderQuests', {
  door: {
    badge: 'Picture',
    title: 'A door for a mouse',
    description: 'Draw the smallest door in the city and hint at who lives behind it',
  },
  kettle: {
    badge: 'Music',
    title: 'Kettle overture',
    description: 'Thirty seconds of music that begin with a boiling kettle',
  },
  sock: {
    badge: 'Film',
    title: 'Where the socks go',
    description: 'A ten-second film about the great adventure of one lost sock',
  },
  bus: {
    badge: 'Comic',
    title: 'The hero of bus nine',
    description: 'Four panels about somebody who saves the morning with a spare ticket',
  },
  moon: {
    badge: 'Words',
    title: 'A letter to the moon',
    description: 'Five lines about what it has missed down here lately',
  },
  plant: {
    badge: 'App',
    title: 'A radio for plants',
    description: 'A small app that greets your plants and reminds you to water them',
  },
});

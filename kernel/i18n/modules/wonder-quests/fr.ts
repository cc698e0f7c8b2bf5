/*
 * Provides the French wonder quests, importing the English definition purely as a type.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_QUESTS_TEXTS } from './en';

/**
 * The door task uses infinitives ("Dessiner", "laisser deviner"), and the plant text says "les
 * plantes", so no description has to choose between "tu" and "vous". In the moon text "elle"
 * agrees with "la lune". Curly apostrophes need no escape inside the single quotes.
 */
export const wonderQuests: TextsOf<typeof WONDER_QUESTS_TEXTS> = {
  door: {
    badge: 'Image',
    title: 'Une porte pour la souris',
    description: 'Dessiner la plus petite porte de la ville et laisser deviner qui vit derrière',
  },
  kettle: {
    badge: 'Musique',
    title: 'Ouverture pour bouilloire',
    description: 'Trente secondes de musique qui commencent par une bouilloire',
  },
  sock: {
    badge: 'Film',
    title: 'Où vont les chaussettes',
    description: 'Un film de dix secondes sur la grande aventure d’une chaussette perdue',
  },
  bus: {
    badge: 'BD',
    title: 'Le héros du bus 9',
    description: 'Quatre cases sur quelqu’un qui sauve la matinée avec un ticket en trop',
  },
  moon: {
    badge: 'Texte',
    title: 'Une lettre à la lune',
    description: 'Cinq lignes sur ce qu’elle a manqué ici-bas ces derniers temps',
  },
  plant: {
    badge: 'App',
    title: 'Une radio pour les plantes',
    description: 'Une petite app qui salue les plantes et rappelle de les arroser',
  },
};

/*
 * Provides the French wording for fourteen suggestions as plain data, with the object itself as
 * the module's sole export. A short kicker, title and body introduce each idea, and the matching
 * prompt states it as a complete instruction. TextsOf derives the expected type from the English
 * ALMANAC_TEXTS, so this table follows the English key structure while choosing its own phrasing.
 * The type-only imports disappear on compilation and leave a module that loads nothing else.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ALMANAC_TEXTS } from './en';

export const almanac: TextsOf<typeof ALMANAC_TEXTS> = {
  timer: {
    kicker: 'Concentration',
    title: 'Un minuteur qui respire',
    body: '25 minutes de travail, puis on souffle',
    prompt:
      'Crée un minuteur de concentration\u00a0: 25 minutes de travail, 5 minutes de pause, et un cercle qui grandit et rétrécit comme une respiration lente.',
  },
  prototype: {
    kicker: 'Affiche',
    title: 'Une ville calme, la nuit',
    body: 'Une fenêtre allumée, du bleu, un grand ciel',
    prompt:
      'Dessine l’affiche d’une ville calme la nuit\u00a0: une fenêtre allumée, des bleus doux, un grand ciel vide, aucun texte.',
  },
  split: {
    kicker: 'Entre amis',
    title: 'Qui doit quoi à qui\u00a0?',
    body: 'Entrez les dépenses, tout est calculé',
    prompt:
      'Crée une petite app qui partage les dépenses entre amis\u00a0: on saisit noms et montants, et elle indique qui paie qui avec le moins de paiements possible.',
  },
  overture: {
    kicker: 'Matin',
    title: 'Une musique pour se réveiller',
    body: 'Douce au début, lumineuse à la fin',
    prompt:
      'Compose un morceau d’une minute pour se réveiller\u00a0: piano et cordes douces, calme au début, lumineux à la fin.',
  },
  street: {
    kicker: 'BD',
    title: 'Le chat de l’épicerie',
    body: 'Quatre cases et une surprise',
    prompt:
      'Dessine une BD en quatre cases sur un chat qui tient l’épicerie du coin. La dernière case réserve une surprise.',
  },
  frequency: {
    kicker: 'Course',
    title: 'Un rythme pour le dernier kilomètre',
    body: 'Rapide, régulier, sans voix',
    prompt:
      'Compose un rythme pour courir\u00a0: 160 battements par minute, batterie régulière, basse chaude, sans voix.',
  },
  manual: {
    kicker: 'Mode d’emploi',
    title: 'Mode d’emploi d’un dimanche pluvieux',
    body: 'Sept étapes pour une bonne journée',
    prompt:
      'Écris un mode d’emploi amusant pour un dimanche pluvieux à la maison, en sept étapes courtes.',
  },
  silent: {
    kicker: 'Court métrage',
    title: 'Un film sans paroles',
    body: 'Deux inconnus, un parapluie',
    prompt:
      'Crée un court film muet\u00a0: deux inconnus partagent un parapluie sous la pluie. Lumière chaude, caméra lente.',
  },
  parallel: {
    kicker: 'Et si…',
    title: 'L’autre train',
    body: 'Un petit choix, une autre vie',
    prompt:
      'Écris une courte histoire sur la vie que j’aurais eue si j’avais pris l’autre train ce jour-là.',
  },
  echo: {
    kicker: 'Actualité',
    title: 'La semaine en cinq lignes',
    body: 'Les nouveautés, en mots simples',
    prompt:
      'Résume en cinq phrases simples les nouveautés technologiques de la semaine, en disant pourquoi elles comptent.',
  },
  stranger: {
    kicker: 'Une lettre',
    title: 'Lettre à une personne inconnue',
    body: 'Des mots gentils pour quelqu’un dans le bus',
    prompt:
      'Écris une lettre courte et gentille à la personne inconnue assise en face de moi dans le bus.',
  },
  fold: {
    kicker: 'Saisons',
    title: 'Une année en dix secondes',
    body: 'Un arbre, quatre saisons',
    prompt:
      'Crée une vidéo de dix secondes d’un arbre au fil des quatre saisons, toujours vu du même endroit.',
  },
  roam: {
    kicker: 'Dehors',
    title: 'Une balade avec un défi',
    body: 'Dix petites choses à repérer',
    prompt:
      'Écris une liste de dix petites choses à repérer en se promenant dans n’importe quelle ville.',
  },
  galaxy: {
    kicker: 'Ciel étoilé',
    title: 'Des noms pour de nouvelles étoiles',
    body: 'Douze noms, douze histoires',
    prompt:
      'Invente des noms pour douze nouvelles étoiles et raconte en une ligne d’où vient chacun.',
  },
};

/*
 * Carries the French capsule texts, covering both what the flow shows and the request it builds.
 * The request comes from the prompt template, whose four slots correspond to the scene and brief
 * of a seed, the line of a mood and the noun of a shape. French spacing and elision shape many of
 * these strings, so punctuation here is part of the content. Nothing is imported at runtime.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CAPSULES_TEXTS } from './en';

export const capsules: TextsOf<typeof CAPSULES_TEXTS> = {
  title: 'Capsules pour chaque moment',
  sub: 'Un moment, deux gestes, un plan',
  flowSub: 'Deux gestes pour le ton, puis c’est parti',
  stepMood: 'Humeur',
  stepShape: 'Forme',
  stepReady: 'Départ',
  moodTitle: 'Quelle humeur\u00a0?',
  shapeTitle: 'Quelle forme\u00a0?',
  readyTitle: 'Votre plan est prêt',
  launch: 'C’est parti',
  back: 'Retour',
  restart: 'Recommencer',
  prompt: 'Crée {noun} pour {scene}\u00a0: {line}. {brief}',
  seeds: {
    study: {
      label: 'Heure d’étude',
      hint: 'Une concentration sans sermon',
      scene: 'une heure d’étude',
      brief: 'Cela m’aide à continuer sans réclamer d’attention.',
    },
    commute: {
      label: 'En route',
      hint: 'Dix arrêts, une idée',
      scene: 'un trajet vers le travail',
      brief: 'Cela tient en dix minutes et dans une main.',
    },
    gift: {
      label: 'Petit cadeau',
      hint: 'Pour quelqu’un que vous aimez',
      scene: 'l’anniversaire d’un ami',
      brief: 'Cela dit une chose vraie sur nous deux.',
    },
    kickoff: {
      label: 'Coup d’envoi',
      hint: 'Une équipe se lance',
      scene: 'le premier jour d’un projet',
      brief: 'Après, tout le monde sait pourquoi ça vaut la peine.',
    },
    postcard: {
      label: 'Carte postale',
      hint: 'De là où vous êtes',
      scene: 'une amie lointaine',
      brief: 'On y trouve un lieu, une odeur et une surprise.',
    },
    deepdive: {
      label: 'En profondeur',
      hint: 'Une question, jusqu’au fond',
      scene: 'une question qui ne me lâche pas',
      brief: 'Cela commence simplement et finit là où on ne l’attend pas.',
    },
  },
  moods: {
    tender: {
      label: 'Tendre',
      hint: 'Le détail plutôt que le verdict',
      line: 'une voix tendre, le détail plutôt que le verdict, phrases courtes permises',
    },
    cool: {
      label: 'Sobre et net',
      hint: 'Sans adjectifs',
      line: 'sobre et structuré, sans adjectifs de trop',
    },
    bright: {
      label: 'Lumineux',
      hint: 'Un peu d’absurde, pourquoi pas',
      line: 'lumineux et vif, un peu d’absurde est bienvenu',
    },
  },
  shapes: {
    visual: {
      label: 'Une image',
      hint: 'Ce qui se voit',
      noun: 'une image',
    },
    music: {
      label: 'Une musique',
      hint: 'La version à écouter',
      noun: 'une musique',
    },
    manga: {
      label: 'Un storyboard',
      hint: 'La version à regarder',
      noun: 'un storyboard',
    },
    video: {
      label: 'Un court métrage',
      hint: 'La version qui bouge',
      noun: 'un court métrage',
    },
    notes: {
      label: 'Un texte',
      hint: 'La version à finir',
      noun: 'un texte',
    },
    coding: {
      label: 'Un prototype',
      hint: 'La version à ouvrir',
      noun: 'un prototype d’app',
    },
    assistant: {
      label: 'Une synthèse',
      hint: 'La version à réutiliser',
      noun: 'une synthèse',
    },
  },
};

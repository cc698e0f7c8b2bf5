/*
 * French wording for short plans, one group per type of work with its steps in order. The general
 * group covers goals without a specific medium and closes with a confirmation before paid actions
 * or actions in another app.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { LAB_PLAN_TEXTS } from './en';

/**
 * Elisions use the curly apostrophe, as in l’image, which leaves the single-quoted string open; a
 * straight one would have to be escaped. Analysis, writing and coding hold two steps instead of
 * three.
 */
export const labPlan: TextsOf<typeof LAB_PLAN_TEXTS> = {
  music: {
    s1: 'Noter le style et la structure',
    s2: 'Créer la musique',
    s3: 'Ramener le plan dans la discussion',
  },
  visual: {
    s1: 'Noter le sujet, le style et le cadre',
    s2: 'Créer l’image',
    s3: 'Ramener le plan dans la discussion',
  },
  video: {
    s1: 'Noter la durée, les plans et la voix off',
    s2: 'Créer la vidéo',
    s3: 'Ramener le plan dans la discussion',
  },
  app: {
    s1: 'Noter le but de l’app et trois fonctions',
    s2: 'Ouvrir une app de l’Espace apps',
    s3: 'Décider si l’on continue cette app',
  },
  research: {
    s1: 'Noter les questions et les points à vérifier',
    s2: 'Faire la recherche dans la discussion',
    s3: 'Vérifier que les résultats suffisent',
  },
  analysis: {
    s1: 'Noter le cadre de l’analyse',
    s2: 'Faire l’analyse dans la discussion',
  },
  writing: {
    s1: 'Noter le format et le public',
    s2: 'Rédiger le brouillon dans la discussion',
  },
  coding: {
    s1: 'Noter les contraintes techniques',
    s2: 'Écrire le plan ou le code dans la discussion',
  },
  general: {
    s1: 'Noter l’objectif et ses limites',
    s2: 'Trouver le chemin dans la discussion',
    s3: 'Confirmer avant toute action payante ou dans une autre app',
  },
};

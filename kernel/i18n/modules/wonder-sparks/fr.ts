/*
 * French labels and toasts for the daily ideas, covering the routes out of an idea, the input
 * field and the satchel.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_SPARKS_TEXTS } from './en';

export const wonderSparks: TextsOf<typeof WONDER_SPARKS_TEXTS> = {
  routeCreate: 'Créer',
  routeDiscover: 'Parcourir',
  routeInsights: 'Lire «\u00a0En bref\u00a0»',
  routeMarket: 'Ouvrir une app',
  brief: 'L’idée',
  toastSeeded: 'L’idée est dans le champ de saisie\u00a0: ajustez et lancez',
  keep: 'Garder',
  kept: 'Dans la besace',
  toastKept: 'Gardée dans la besace',
  toastReleased: 'Retirée de la besace',
  undo: 'Annuler',
  almanacTitle: 'Idées du jour',
  almanacSub: 'Trois pour aujourd’hui, la première est dans «\u00a0Merveilles\u00a0»',
  almanacMore: 'D’autres idées',
  almanacSheetSub: 'Choisissez votre chemin',
  capsuleToastLaunched: 'Le plan est dans le champ de saisie',
  tooLong: 'Ce prompt est trop long pour la besace',
};

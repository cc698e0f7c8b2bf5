/*
 * Dutch labels and toasts for the daily ideas, covering the routes, the input field and the bag
 * for saved ones.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_SPARKS_TEXTS } from './en';

/**
 * Short strings say "tas" and the fuller ones "ideeëntas" for the same bag, so a search for one
 * spelling alone is easy to get wrong.
 */
export const wonderSparks: TextsOf<typeof WONDER_SPARKS_TEXTS> = {
  routeCreate: 'Naar maken',
  routeDiscover: 'Rondkijken',
  routeInsights: 'Briefings lezen',
  routeMarket: 'App openen',
  brief: 'Het idee',
  toastSeeded: 'Het idee staat in het invoerveld: pas het aan en begin',
  keep: 'Bewaren',
  kept: 'In de tas',
  toastKept: 'Bewaard in je ideeëntas',
  toastReleased: 'Uit de tas gehaald',
  undo: 'Ongedaan maken',
  almanacTitle: 'Ideeën van vandaag',
  almanacSub: 'Drie voor vandaag; de eerste staat in ‘Wonder’',
  almanacMore: 'Andere ideeën',
  almanacSheetSub: 'Kies je weg',
  capsuleToastLaunched: 'Je plan staat in het invoerveld',
  tooLong: 'Deze prompt is te lang voor je ideeëntas',
};

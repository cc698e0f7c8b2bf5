/*
 * Norwegian labels and toasts for the daily ideas, covering the routes, the text field and the
 * sack for saved ones.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_SPARKS_TEXTS } from './en';

/**
 * almanacSub gives the count in words ("Tre") and quotes «Eventyr», so it depends on both the
 * number shown and that name.
 */
export const wonderSparks: TextsOf<typeof WONDER_SPARKS_TEXTS> = {
  routeCreate: 'Begynn å lage',
  routeDiscover: 'Se deg rundt',
  routeInsights: 'Les oversikter',
  routeMarket: 'Åpne en app',
  brief: 'Ideen',
  toastSeeded: 'Ideen står i tekstfeltet – juster og sett i gang',
  keep: 'Spar på den',
  kept: 'I idésekken',
  toastKept: 'Lagt i idésekken',
  toastReleased: 'Tatt ut av idésekken',
  undo: 'Angre',
  almanacTitle: 'Dagens ideer',
  almanacSub: 'Tre for i dag – den første finner du i «Eventyr»',
  almanacMore: 'Nye ideer',
  almanacSheetSub: 'Velg din vei',
  capsuleToastLaunched: 'Planen står i tekstfeltet',
  tooLong: 'Denne prompten er for lang for idésekken',
};

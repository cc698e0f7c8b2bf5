/*
 * German labels and toasts for the daily ideas, from picking a route to putting an idea in the
 * input field or the pouch.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_SPARKS_TEXTS } from './en';

/**
 * The pouch appears as both "Beutel" and the longer "Ideenbeutel"; renaming it touches kept,
 * toastKept, toastReleased and tooLong.
 */
export const wonderSparks: TextsOf<typeof WONDER_SPARKS_TEXTS> = {
  routeCreate: 'Erstellen öffnen',
  routeDiscover: 'Umsehen',
  routeInsights: 'Briefings lesen',
  routeMarket: 'App starten',
  brief: 'Idee',
  toastSeeded: 'Die Idee steht im Eingabefeld – anpassen und los',
  keep: 'Behalten',
  kept: 'Im Beutel',
  toastKept: 'Liegt jetzt im Ideenbeutel',
  toastReleased: 'Aus dem Beutel genommen',
  undo: 'Rückgängig',
  almanacTitle: 'Ideen für heute',
  almanacSub: 'Drei für heute – die erste steht in „Staunen“',
  almanacMore: 'Neue Ideen',
  almanacSheetSub: 'Wähle, wohin es geht',
  capsuleToastLaunched: 'Dein Plan steht im Eingabefeld',
  tooLong: 'Dieser Prompt ist zu lang für den Ideenbeutel',
};

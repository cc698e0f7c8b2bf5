/*
 * Defines the English labels and toasts for daily ideas, and the shape from which the translations
 * take their type.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * The key 'wonderSparks' matches the constant name exported by the translations. almanacSub fixes
 * the count at three in plain text.
 */
export const WONDER_SPARKS_TEXTS = defineTexts('wonderSparks', {
  routeCreate: 'Open studio',
  routeDiscover: 'Browse',
  routeInsights: 'Read intel',
  routeMarket: 'Launch app',
  brief: 'Brief',
  toastSeeded: 'Spark dropped into the studio — tweak it and go',
  keep: 'Keep it',
  kept: 'In satchel',
  toastKept: 'Kept in the satchel',
  toastReleased: 'Released back',
  undo: 'Undo',
  almanacTitle: 'Today’s spark rail',
  almanacSub: 'Three for today — the dome shows the first',
  almanacMore: 'Reshuffle',
  almanacSheetSub: 'Pick the road you want',
  capsuleToastLaunched: 'Plan sent to the studio',
  tooLong: 'This prompt is too long for the satchel',
});

/*
 * Swedish labels and toasts for the daily ideas, covering the routes, the text field and the bag
 * for saved ones.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_SPARKS_TEXTS } from './en';

/**
 * Quotation here uses ” on both sides, as in ”Underland”, which is normal Swedish style and not an
 * unbalanced pair.
 */
export const wonderSparks: TextsOf<typeof WONDER_SPARKS_TEXTS> = {
  routeCreate: 'Börja skapa',
  routeDiscover: 'Bläddra',
  routeInsights: 'Läs översikter',
  routeMarket: 'Öppna en app',
  brief: 'Idén',
  toastSeeded: 'Idén står i textfältet – justera och kör',
  keep: 'Spara',
  kept: 'I idépåsen',
  toastKept: 'Sparad i idépåsen',
  toastReleased: 'Borttagen ur idépåsen',
  undo: 'Ångra',
  almanacTitle: 'Dagens idéer',
  almanacSub: 'Tre för idag – den första finns i ”Underland”',
  almanacMore: 'Nya idéer',
  almanacSheetSub: 'Välj din väg',
  capsuleToastLaunched: 'Planen står i textfältet',
  tooLong: 'Den här prompten är för lång för idépåsen',
};

/*
 * Italian labels and toasts for the daily ideas, covering the routes, the text box and the bag
 * that holds saved ones.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_SPARKS_TEXTS } from './en';

/**
 * "Messa" and "Tolta" agree with the feminine "idea", and "bisaccia" recurs in four strings that
 * need to stay in step.
 */
export const wonderSparks: TextsOf<typeof WONDER_SPARKS_TEXTS> = {
  routeCreate: 'Vai a creare',
  routeDiscover: 'Sfoglia',
  routeInsights: 'Leggi “In breve”',
  routeMarket: 'Apri un’app',
  brief: 'L’idea',
  toastSeeded: 'L’idea è nella casella di testo: ritoccala e parti',
  keep: 'Tieni',
  kept: 'Nella bisaccia',
  toastKept: 'Messa nella bisaccia',
  toastReleased: 'Tolta dalla bisaccia',
  undo: 'Annulla',
  almanacTitle: 'Idee di oggi',
  almanacSub: 'Tre per oggi: la prima è in “Meraviglie”',
  almanacMore: 'Altre idee',
  almanacSheetSub: 'Scegli la tua strada',
  capsuleToastLaunched: 'Il piano è nella casella di testo',
  tooLong: 'Questo prompt è troppo lungo per la bisaccia',
};

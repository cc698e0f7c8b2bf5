/*
 * Spanish labels and toasts for the daily ideas: choosing a route, filling the text box, and
 * storing or removing an idea.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_SPARKS_TEXTS } from './en';

/**
 * "Guardada" and "Sacada" are feminine to agree with "idea"; a different noun for the saved item
 * would need both toasts changed.
 */
export const wonderSparks: TextsOf<typeof WONDER_SPARKS_TEXTS> = {
  routeCreate: 'Ir a crear',
  routeDiscover: 'Explorar',
  routeInsights: 'Leer resúmenes',
  routeMarket: 'Abrir una app',
  brief: 'La idea',
  toastSeeded: 'La idea está en el cuadro de texto: ajústala y empieza',
  keep: 'Guardar',
  kept: 'En la bolsa',
  toastKept: 'Guardada en la bolsa',
  toastReleased: 'Sacada de la bolsa',
  undo: 'Deshacer',
  almanacTitle: 'Ideas de hoy',
  almanacSub: 'Tres para hoy; la primera está en «Maravillas»',
  almanacMore: 'Otras ideas',
  almanacSheetSub: 'Elige tu camino',
  capsuleToastLaunched: 'El plan está en el cuadro de texto',
  tooLong: 'Este prompt es demasiado largo para la bolsa',
};

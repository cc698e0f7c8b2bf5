/*
 * Portuguese labels and toasts for the daily ideas, covering the routes, the text field and the
 * bag for saved ones.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_SPARKS_TEXTS } from './en';

/**
 * "Guardada" and "Tirada" agree with the feminine "ideia"; "bolsa" recurs in kept, both toasts and
 * tooLong.
 */
export const wonderSparks: TextsOf<typeof WONDER_SPARKS_TEXTS> = {
  routeCreate: 'Ir criar',
  routeDiscover: 'Descobrir',
  routeInsights: 'Ler resumos',
  routeMarket: 'Abrir um app',
  brief: 'A ideia',
  toastSeeded: 'A ideia está no campo de texto: ajuste e comece',
  keep: 'Guardar',
  kept: 'Na bolsa',
  toastKept: 'Guardada na bolsa',
  toastReleased: 'Tirada da bolsa',
  undo: 'Desfazer',
  almanacTitle: 'Ideias de hoje',
  almanacSub: 'Três para hoje; a primeira está em “Maravilhas”',
  almanacMore: 'Outras ideias',
  almanacSheetSub: 'Escolha seu caminho',
  capsuleToastLaunched: 'O plano está no campo de texto',
  tooLong: 'Este prompt é longo demais para a bolsa',
};

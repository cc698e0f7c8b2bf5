/*
 * Spanish wording for improving an app in exchange for credits: asking for a change, seeing its
 * price, learning the outcome and going back.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_REFINE_TEXTS } from './en';

/**
 * submitBtn and deductedToast both state {cost}, once before and once after the charge, so they
 * should receive the same number. With 20 they read: Mejorar por 20 créditos, then 20 créditos
 * usados.
 */
export const appRefine: TextsOf<typeof APP_REFINE_TEXTS> = {
  currentApp: 'Esta app',
  ownerBadge: 'Tuya',
  balance: '{credits} créditos',
  placeholder: '¿Qué debería mejorar?',
  submitBtn: 'Mejorar por {cost} créditos',
  resetBtn: 'Original',
  resetA11y: 'Volver a la app original',
  defaultPrompt: 'Un aspecto moderno y consejos AI',
  addTag: 'Añade: {tag}',
  appendTag: '{trimmed}, {tag}',
  insufficientCreditsToast: 'Cuesta {cost} créditos y tienes {balance}',
  deductedToast: '{cost} créditos usados',
  refinementSubmitted: 'Acabo de mejorar esta app: {prompt}',
  evolvedToast: 'Tu app ha mejorado',
  resetSuccessToast: 'La app vuelve a ser la original',
  directExecute: 'Hacerlo ahora',
  clearBtn: 'Borrar',
  notedToast:
    'Eso aún no es posible. Solo queda anotado en la app, sin coste. Se puede añadir: {features}.',
};

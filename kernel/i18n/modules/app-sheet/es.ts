/*
 * Spanish wording for buying an app with credits. "Comprada" is feminine to agree with "app", as
 * is "usarla" in the note.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_SHEET_TEXTS } from './en';

export const appSheet: TextsOf<typeof APP_SHEET_TEXTS> = {
  buy: 'Comprar por {credits} créditos',
  buyNote: 'Para usarla durante un año',
  insufficientCredits: 'Cuesta {required} créditos y tienes {balance}',
  unlockedSuccess: 'Comprada por {credits} créditos',
  buyFailed: 'No se pudo comprar. Inténtalo en un momento',
  bought: 'Comprada',
  ownApp: 'Tu app',
};

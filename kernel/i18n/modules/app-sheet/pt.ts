/*
 * Portuguese wording for buying an app with credits. "Comprado" is masculine to agree with "app",
 * unlike the Spanish feminine form.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_SHEET_TEXTS } from './en';

export const appSheet: TextsOf<typeof APP_SHEET_TEXTS> = {
  buy: 'Comprar por {credits} créditos',
  buyNote: 'Para usar por um ano',
  insufficientCredits: 'Custa {required} créditos e você tem {balance}',
  unlockedSuccess: 'Comprado por {credits} créditos',
  buyFailed: 'Não foi possível comprar. Tente daqui a pouco',
  bought: 'Comprado',
  ownApp: 'Seu app',
};

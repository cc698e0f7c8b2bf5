/*
 * Italian wording for buying an app with credits. "Acquistata" is feminine to agree with "app", so
 * a masculine noun would need another ending.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_SHEET_TEXTS } from './en';

export const appSheet: TextsOf<typeof APP_SHEET_TEXTS> = {
  buy: 'Acquista per {credits} crediti',
  buyNote: 'Da usare per un anno',
  insufficientCredits: 'Servono {required} crediti e ne hai {balance}',
  unlockedSuccess: 'Acquistata per {credits} crediti',
  buyFailed: 'L’acquisto non è riuscito. Riprova tra poco',
  bought: 'Acquistata',
  ownApp: 'La tua app',
};

/*
 * Russian wording for buying an app. Amounts follow a colon or precede "кр.", so no noun ending
 * depends on the number.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_SHEET_TEXTS } from './en';

export const appSheet: TextsOf<typeof APP_SHEET_TEXTS> = {
  buy: 'Купить за {credits} кр.',
  buyNote: 'Доступ на один год',
  insufficientCredits: 'Нужно кредитов: {required}, у вас: {balance}',
  unlockedSuccess: 'Куплено. Списано кредитов: {credits}',
  buyFailed: 'Купить не удалось. Попробуйте чуть позже',
  bought: 'Куплено',
  ownApp: 'Ваше приложение',
};

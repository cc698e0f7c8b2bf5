/*
 * Russian texts for managing a store subscription, including the reminder that charges continue
 * unless it is cancelled in the store.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SUBSCRIPTION_TEXTS } from './en';

export const subscription: TextsOf<typeof SUBSCRIPTION_TEXTS> = {
  manage: 'Управлять подпиской',
  manageHint: 'Изменить или отменить можно в магазине',
  manageFailed: 'Вашей подписки нет в магазине этого устройства — управляйте ею там, где оформили',
  manageFailedCopied: 'Магазин не открылся. Адрес скопирован, откройте его в браузере',
  // The address stands undeclined after the preposition, so any value fits without changing the
  // words around it.
  manageFailedAt: (address: string) => `Магазин не открылся. Перейдите на ${address}`,
  cancelFirst: 'Сначала отменить подписку',
  deleteKeepsSubscription:
    'Удаление аккаунта не отменяет подписку в магазине. Отмените её там, иначе списания продолжатся.',
};

/*
 * Russian check-in messages in the formal address, covering a failed attempt and an earlier one
 * today.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CHECKIN_STORE_TEXTS } from './en';

export const checkinStore: TextsOf<typeof CHECKIN_STORE_TEXTS> = {
  cloudRequired: 'Не удалось отметиться. Проверьте подключение и повторите попытку.',
  alreadyCheckedOther: 'Сегодня вы уже отметились — возможно, на другом устройстве',
};

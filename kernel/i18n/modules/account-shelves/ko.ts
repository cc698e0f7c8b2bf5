/*
 * Korean notice for an account deletion that left local data.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ACCOUNT_SHELVES_TEXTS } from './en';

export const accountShelves: TextsOf<typeof ACCOUNT_SHELVES_TEXTS> = {
  // The list comes last, so no particle has to fit items.
  deleteDoneHeld: (items, others) =>
    `계정을 삭제했어요. 이 기기에서 지우지 못해 다음에 앱을 열면 다시 보여요: ${items}${others > 0 ? `, 그 밖의 데이터 ${others}종` : ''}`,
};

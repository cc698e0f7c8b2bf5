/*
 * Japanese notice for an account deletion that left local data.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ACCOUNT_SHELVES_TEXTS } from './en';

export const accountShelves: TextsOf<typeof ACCOUNT_SHELVES_TEXTS> = {
  // items stands mid-sentence, so it must read as a noun phrase.
  deleteDoneHeld: (items, others) =>
    `アカウントを削除しました。${items}${others > 0 ? `とほか ${others} 種類のデータ` : ''}はこの端末から消せず、次の起動時にまた表示されます`,
};

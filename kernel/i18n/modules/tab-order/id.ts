/*
 * Supplies the Indonesian texts for resetting and reading out the tab order.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TAB_ORDER_TEXTS } from './en';

export const tabOrder: TextsOf<typeof TAB_ORDER_TEXTS> = {
  resetConfirm:
    'Tab kembali ke urutan awal dan urutan buatanmu tidak disimpan. Yang lain tidak berubah.',
  atDefault: 'Sudah dalam urutan awal',
  rowReading: (position: number, count: number, title: string) =>
    `${title}, posisi ${position} dari ${count}`,
  // The action label is inserted as given, so it should already be in Indonesian when passed in.
  stepReading: (action: string, title: string, position: number) =>
    `${action}, ${title}, ke posisi ${position}`,
};

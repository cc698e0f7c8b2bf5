/*
 * Supplies the Turkish texts for resetting and reading out the tab order.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TAB_ORDER_TEXTS } from './en';

export const tabOrder: TextsOf<typeof TAB_ORDER_TEXTS> = {
  resetConfirm:
    'Sekmeler varsayılan sırasına döner ve senin yaptığın sıralama silinir. Başka bir şey değişmez.',
  atDefault: 'Sekmeler varsayılan sırada',
  // A slash replaces "of", giving "sıra 2/5".
  rowReading: (position: number, count: number, title: string) =>
    `${title}, sıra ${position}/${count}`,
  // The full stop after the number marks an ordinal: "3. sıraya" means to third place.
  stepReading: (action: string, title: string, position: number) =>
    `${action}, ${title}, ${position}. sıraya`,
};

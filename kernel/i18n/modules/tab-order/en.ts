/*
 * Defines the English tab-order texts under the name tabOrder; the translations take their type
 * from this constant.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

export const TAB_ORDER_TEXTS = defineTexts('tabOrder', {
  resetConfirm:
    'The tab bar returns to its original order and the arrangement you made is not kept. Nothing else changes.',
  atDefault: 'Already in the default order',
  // Position is printed as passed, so counting must start at 1.
  rowReading: (position: number, count: number, title: string) =>
    `${title}, position ${position} of ${count}`,
  stepReading: (action: string, title: string, position: number) =>
    `${action}, ${title}, to position ${position}`,
});

/*
 * Supplies the Dutch texts for resetting and reading out the tab order.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TAB_ORDER_TEXTS } from './en';

export const tabOrder: TextsOf<typeof TAB_ORDER_TEXTS> = {
  resetConfirm:
    'De tabs komen weer in de standaardvolgorde te staan en jouw eigen volgorde gaat verloren. Verder verandert er niets.',
  atDefault: 'Dit is de standaardvolgorde',
  rowReading: (position: number, count: number, title: string) =>
    `${title}, plaats ${position} van ${count}`,
  // Only the target position is read out, with no total: a move to 3 ends in "naar plaats 3".
  stepReading: (action: string, title: string, position: number) =>
    `${action}, ${title}, naar plaats ${position}`,
};

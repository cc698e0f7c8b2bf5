/*
 * Supplies the Hindi texts for resetting and reading out the tab order.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TAB_ORDER_TEXTS } from './en';

export const tabOrder: TextsOf<typeof TAB_ORDER_TEXTS> = {
  resetConfirm: 'टैब फिर से पहले वाले क्रम में आ जाएँगे और आपका बनाया क्रम नहीं रहेगा। बाकी कुछ नहीं बदलेगा।',
  atDefault: 'टैब पहले से मूल क्रम में हैं',
  // Hindi names the total first, so count is printed before position although it is passed after
  // it.
  rowReading: (position: number, count: number, title: string) =>
    `${title}, ${count} में से स्थान ${position}`,
  stepReading: (action: string, title: string, position: number) =>
    `${action}, ${title}, स्थान ${position} पर`,
};

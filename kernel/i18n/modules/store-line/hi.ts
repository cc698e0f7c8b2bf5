/*
 * Hindi status lines telling the user which store operation is still under way.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { STORE_LINE_TEXTS } from './en';

export const storeLine: TextsOf<typeof STORE_LINE_TEXTS> = {
  holding: {
    checkout: 'स्टोर में एक खरीदारी अभी चल रही है',
    restore: 'आपकी खरीदारी अभी बहाल हो रही है',
  },
};

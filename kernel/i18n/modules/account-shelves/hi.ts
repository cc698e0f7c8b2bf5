/*
 * Hindi notice for an account deletion that left data on the device.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ACCOUNT_SHELVES_TEXTS } from './en';

export const accountShelves: TextsOf<typeof ACCOUNT_SHELVES_TEXTS> = {
  // One wording serves any count above 0.
  deleteDoneHeld: (items, others) =>
    `खाता हट गया। इस डिवाइस से यह नहीं मिट सका: ${items}${others > 0 ? ` और ${others} दूसरी तरह का डेटा` : ''}। अगली बार ऐप खोलने पर यह फिर दिखेगा`,
};

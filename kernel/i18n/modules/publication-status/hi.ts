/*
 * Hindi labels for the publication states; the keys come from the English type.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PUBLICATION_STATUS_TEXTS } from './en';

export const publicationStatus: TextsOf<typeof PUBLICATION_STATUS_TEXTS> = {
  pending: 'प्रोसेस हो रही है',
  published: 'लाइव',
  withdrawn: 'प्रकाशन रोका गया',
};

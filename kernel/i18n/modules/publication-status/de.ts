/*
 * German labels for the three publication states, keyed as in the English texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PUBLICATION_STATUS_TEXTS } from './en';

export const publicationStatus: TextsOf<typeof PUBLICATION_STATUS_TEXTS> = {
  pending: 'In Bearbeitung',
  published: 'Online',
  withdrawn: 'Zurückgezogen',
};

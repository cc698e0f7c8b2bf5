/*
 * French publication labels; `Retirée` is feminine, to agree with a word like `publication`.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PUBLICATION_STATUS_TEXTS } from './en';

export const publicationStatus: TextsOf<typeof PUBLICATION_STATUS_TEXTS> = {
  pending: 'En traitement',
  published: 'En ligne',
  withdrawn: 'Retirée',
};

/*
 * Japanese labels for the publication states, typed by the English texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PUBLICATION_STATUS_TEXTS } from './en';

export const publicationStatus: TextsOf<typeof PUBLICATION_STATUS_TEXTS> = {
  pending: '処理中',
  published: '公開中',
  withdrawn: '公開停止',
};

/*
 * Simplified Chinese labels for publication states, typed by the English texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PUBLICATION_STATUS_TEXTS } from './en';

export const publicationStatus: TextsOf<typeof PUBLICATION_STATUS_TEXTS> = {
  pending: '处理中',
  published: '已上线',
  withdrawn: '已下架',
};

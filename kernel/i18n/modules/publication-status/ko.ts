/*
 * Korean labels for a publication's state, with the English texts as type.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PUBLICATION_STATUS_TEXTS } from './en';

export const publicationStatus: TextsOf<typeof PUBLICATION_STATUS_TEXTS> = {
  pending: '처리 중',
  published: '공개 중',
  withdrawn: '게시 취소됨',
};

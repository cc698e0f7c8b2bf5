/*
 * Arabic wording for a list of works: failed loading, removing a star and undoing it, redoing a
 * row, expanding and folding.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_LIST_TEXTS } from './en';

/**
 * Removing a star is worded as removal from favourites.
 */
export const createList: TextsOf<typeof CREATE_LIST_TEXTS> = {
  unreadTitle: 'لم تُحمَّل أعمالك بعد',
  unreadBody: 'ما زالت كلها موجودة، لكن تعذّر جلبها هذه المرة. حاول مرة أخرى.',
  unreadAction: 'إعادة التحميل',
  unstarFailed: 'تعذّرت الإزالة من المفضلة. حاول مرة أخرى',
  unstarUndo: 'تراجع',
  unstarRestored: 'عاد إلى مكانه الأصلي',
  unstarRestoreFailed: 'تعذّرت إعادته. حاول مرة أخرى',
  rowRetry: 'إعادة',
  rowRetrying: 'في الانتظار',
  listMore: 'عرض {count} أخرى',
  listFold: 'طيّ',
};

/*
 * Supplies Arabic messages for clearing recent searches and undoing it.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RECENT_SEARCH_TEXTS } from './en';

/**
 * The feminine pronoun in undoMissed refers back to the searches.
 */
export const recentSearch: TextsOf<typeof RECENT_SEARCH_TEXTS> = {
  cleared: 'تم مسح عمليات البحث الأخيرة',
  clearedThisRun: 'تم المسح مؤقتًا، وقد تظهر مجددًا بعد إعادة التشغيل',
  clearMissed: 'تعذّر مسح عمليات البحث الأخيرة',
  undo: 'تراجع',
  undoMissed: 'تعذّرت استعادتها',
};

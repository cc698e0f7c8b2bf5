/*
 * Supplies Hindi messages for clearing recent searches and undoing it.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RECENT_SEARCH_TEXTS } from './en';

/**
 * The feminine plural verbs agree with खोजें, even where it is unsaid.
 */
export const recentSearch: TextsOf<typeof RECENT_SEARCH_TEXTS> = {
  cleared: 'हाल की खोजें मिटाई गईं',
  clearedThisRun: 'अभी मिटा दी गईं, ऐप फिर से खोलने पर वापस आ सकती हैं',
  clearMissed: 'हाल की खोजें नहीं मिटाई जा सकीं',
  undo: 'पहले जैसा करें',
  undoMissed: 'खोजें वापस नहीं लाई जा सकीं',
};

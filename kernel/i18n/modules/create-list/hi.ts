/*
 * Hindi wording for the list of works: failed loading, removing a star and undoing it, redoing a
 * row, expanding and folding.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_LIST_TEXTS } from './en';

/**
 * rowRetrying says "in the queue", so it promises waiting, not work already under way.
 */
export const createList: TextsOf<typeof CREATE_LIST_TEXTS> = {
  unreadTitle: 'आपकी रचनाएँ अभी लोड नहीं हुईं',
  unreadBody: 'वे सब वहीं हैं, बस इस बार नहीं आ सकीं। फिर से कोशिश करें।',
  unreadAction: 'फिर से लोड करें',
  unstarFailed: 'स्टार नहीं हट सका। फिर से कोशिश करें',
  unstarUndo: 'पहले जैसा करें',
  unstarRestored: 'वापस अपनी जगह पर',
  unstarRestoreFailed: 'वापस नहीं रखा जा सका। फिर से कोशिश करें',
  rowRetry: 'फिर से बनाएँ',
  rowRetrying: 'कतार में',
  listMore: '{count} और दिखाएँ',
  listFold: 'समेटें',
};

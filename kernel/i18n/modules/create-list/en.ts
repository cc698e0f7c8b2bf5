/*
 * Defines the English texts for a list of works, and with them the type its translations follow.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * {count} is the number of further rows, not the total: 5 gives "Show 5 more".
 */
export const CREATE_LIST_TEXTS = defineTexts('createList', {
  unreadTitle: 'Your works have not loaded yet',
  unreadBody: 'They are all still there — this pass just did not fetch them. Ask again.',
  unreadAction: 'Load again',
  unstarFailed: 'That star did not come off — please try again',
  unstarUndo: 'Undo',
  unstarRestored: 'Back in its original spot',
  unstarRestoreFailed: 'Could not put it back — please try again',
  rowRetry: 'Redo',
  rowRetrying: 'Queuing',
  listMore: 'Show {count} more',
  listFold: 'Collapse',
});

/*
 * Italian wording for the list of works: failed loading, removing a star and undoing it, redoing a
 * row, expanding and folding.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_LIST_TEXTS } from './en';

/**
 * "altre" is feminine plural for "creazioni", the things {count} counts.
 */
export const createList: TextsOf<typeof CREATE_LIST_TEXTS> = {
  unreadTitle: 'Le tue creazioni non sono ancora state caricate',
  unreadBody: 'Sono ancora tutte lì, stavolta non sono arrivate. Riprova.',
  unreadAction: 'Ricarica',
  unstarFailed: 'La stella non è stata tolta. Riprova',
  unstarUndo: 'Annulla',
  unstarRestored: 'Di nuovo al suo posto',
  unstarRestoreFailed: 'Impossibile rimetterla. Riprova',
  rowRetry: 'Rifai',
  rowRetrying: 'In coda',
  listMore: 'Mostra altre {count}',
  listFold: 'Comprimi',
};

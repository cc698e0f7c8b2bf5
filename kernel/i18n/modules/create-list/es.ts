/*
 * Spanish wording for the list of works: failed loading, removing a star and undoing it, redoing a
 * row, expanding and folding.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_LIST_TEXTS } from './en';

/**
 * Undo has two outcomes, back in place or not returned, each with its own message.
 */
export const createList: TextsOf<typeof CREATE_LIST_TEXTS> = {
  unreadTitle: 'Tus creaciones aún no se han cargado',
  unreadBody: 'Siguen todas ahí; esta vez no se pudieron obtener. Inténtalo de nuevo.',
  unreadAction: 'Volver a cargar',
  unstarFailed: 'No se pudo quitar la estrella. Inténtalo de nuevo',
  unstarUndo: 'Deshacer',
  unstarRestored: 'De vuelta en su sitio',
  unstarRestoreFailed: 'No se pudo devolver. Inténtalo de nuevo',
  rowRetry: 'Rehacer',
  rowRetrying: 'Poniendo en cola',
  listMore: 'Mostrar {count} más',
  listFold: 'Contraer',
};

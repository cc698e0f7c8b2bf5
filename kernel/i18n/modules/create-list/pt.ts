/*
 * Portuguese wording for the create list, typed from the English table so that both share the same
 * keys.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_LIST_TEXTS } from './en';

/**
 * unstarRestored reports a successful undo and unstarRestoreFailed a failed one, so reword them as
 * a pair.
 */
export const createList: TextsOf<typeof CREATE_LIST_TEXTS> = {
  unreadTitle: 'Suas criações ainda não carregaram',
  unreadBody: 'Elas continuam lá, só não chegaram desta vez. Tente novamente.',
  unreadAction: 'Carregar de novo',
  unstarFailed: 'Não foi possível tirar a estrela. Tente novamente',
  unstarUndo: 'Desfazer',
  unstarRestored: 'De volta ao lugar original',
  unstarRestoreFailed: 'Não foi possível devolver. Tente novamente',
  rowRetry: 'Refazer',
  rowRetrying: 'Entrando na fila',
  listMore: 'Mostrar mais {count}',
  listFold: 'Recolher',
};

/*
 * Portuguese wording for the draft search, its no-match state and the recent searches.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_DRAFT_SEARCH_TEXTS } from './en';

/**
 * {q} appears in the empty-state body and the wider-search label; both need it to show the word.
 */
export const createDraftSearch: TextsOf<typeof CREATE_DRAFT_SEARCH_TEXTS> = {
  placeholder: 'Pesquisar nos seus rascunhos',
  emptyTitle: 'Nenhum rascunho corresponde',
  emptyBody: 'Nada aqui corresponde a “{q}”. Tente outras palavras ou limpe a pesquisa.',
  emptyAction: 'Limpar pesquisa',
  emptySearchAll: 'Pesquisar “{q}” em tudo',
  recentTitle: 'Pesquisas recentes',
  recentClear: 'Limpar',
};

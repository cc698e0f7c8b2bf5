import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_DRAFT_SEARCH_TEXTS } from './en';

export const createDraftSearch: TextsOf<typeof CREATE_DRAFT_SEARCH_TEXTS> = {
  placeholder: 'Buscar nos seus rascunhos',
  emptyTitle: 'Nenhum rascunho corresponde',
  emptyBody: 'Nada aqui corresponde a “{q}”. Tente outras palavras ou limpe a busca.',
  emptyAction: 'Limpar busca',
  emptySearchAll: 'Buscar “{q}” em tudo',
  recentTitle: 'Buscas recentes',
  recentClear: 'Limpar',
};

/*
 * Portuguese wording for the works history: state labels, the end-of-list line, and a search with
 * its no-match state.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_HISTORY_TEXTS } from './en';

/**
 * "Prontas" and "concluídas" take their feminine plural from "criações"; change them together with
 * that noun.
 */
export const createHistory: TextsOf<typeof CREATE_HISTORY_TEXTS> = {
  all: 'Tudo',
  running: 'Em andamento',
  done: 'Prontas',
  failed: 'Não concluídas',
  allLoaded: 'Todas as suas criações estão aqui ({count})',
  searchPlaceholder: 'Pesquisar nas suas criações',
  searchEmptyTitle: 'Nenhuma criação corresponde',
  searchEmptyBody: 'Nada aqui corresponde a “{q}”. Tente outras palavras ou limpe a pesquisa.',
  searchEmptyAction: 'Limpar pesquisa',
  searchEverywhere: 'Pesquisar “{q}” em tudo',
  recentTitle: 'Pesquisas recentes',
  recentClear: 'Limpar',
};

/*
 * Portuguese texts for searching within an explore channel and for clearing that search.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { EXPLORE_SEARCH_TEXTS } from './en';

/**
 * The plural "Resultados" stands before {count}; a single match has its own text, "1 resultado".
 */
export const exploreSearch: TextsOf<typeof EXPLORE_SEARCH_TEXTS> = {
  placeholder: 'Pesquisar neste canal',
  emptyTitle: 'Nada encontrado neste canal',
  emptyBody:
    'Nada corresponde a “{q}”. Tente outras palavras ou limpe a pesquisa para ver o canal inteiro.',
  emptyAction: 'Limpar pesquisa',
  resultSub: 'Resultados: {count}',
  recentTitle: 'Recentes',
  recentClear: 'Limpar',
  emptyAllContent: 'Pesquisar “{q}” em tudo',
  resultOne: '1 resultado',
};

/*
 * Supplies Portuguese messages for clearing recent searches and undoing it.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { RECENT_SEARCH_TEXTS } from './en';

/**
 * Apagadas and the pronoun in recuperá-las are feminine plural to match pesquisas.
 */
export const recentSearch: TextsOf<typeof RECENT_SEARCH_TEXTS> = {
  cleared: 'Pesquisas recentes apagadas',
  clearedThisRun: 'Apagadas por enquanto; podem voltar ao reiniciar',
  clearMissed: 'Não foi possível apagar as pesquisas recentes',
  undo: 'Desfazer',
  undoMissed: 'Não foi possível recuperá-las',
};

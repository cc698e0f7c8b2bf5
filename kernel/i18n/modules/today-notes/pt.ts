/*
 * Contains the Portuguese wording for the notes screens, arranged under the same nested keys as
 * the English definition whose type it refers to.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TODAY_NOTES_TEXTS } from './en';

/**
 * The three tooLong messages state both the failure and the limit, so they can stand alone: with
 * {most} at 500, the note message ends in “até 500 caracteres”. The number is left as a
 * placeholder, which keeps the actual limit out of the translation.
 */
export const todayNotes: TextsOf<typeof TODAY_NOTES_TEXTS> = {
  search: {
    placeholder: 'Pesquisar nas suas notas',
    emptyTitle: 'Nenhuma nota corresponde',
    emptyBody: 'Nada corresponde a “{q}”. Tente outras palavras ou limpe a pesquisa.',
    emptyAction: 'Limpar pesquisa',
    emptySearchAll: 'Pesquisar “{q}” em tudo',
    recentTitle: 'Pesquisas recentes',
    recentClear: 'Limpar',
  },
  listMore: 'Mostrar mais {count}',
  listFold: 'Recolher',
  removeTag: 'Remover etiqueta',
  highlights: '{name} · Destaques',
  keyNote: 'Nota-chave da IA',
  aiSuggestions: 'Sugestões da IA',
  noteChatAiTitle: 'Chat da nota · Sugestões da IA',
  categories: {
    ideas: 'Ideia',
    analysis: 'Análise',
    coding: 'Código',
    writing: 'Escrita',
    tasks: 'Tarefa',
    reads: 'Leitura',
  },
  chatHint: 'Peça ideias, um resumo ou o próximo passo.',
  tooLong: {
    note: 'Não foi possível salvar: uma nota pode ter até {most} caracteres',
    task: 'Não foi possível salvar: uma tarefa pode ter até {most} caracteres',
    title: 'Não foi possível salvar: um título pode ter até {most} caracteres',
  },
};

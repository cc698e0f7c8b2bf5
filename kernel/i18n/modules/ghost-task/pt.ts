/*
 * Portuguese texts for approving an assistant's step in an app, then showing its progress and how
 * it ended.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { GHOST_TASK_TEXTS } from './en';

/**
 * Gerunds mark steps still running ("Digitando…") and participles finished ones ("Concluído"); the
 * user is addressed as "você".
 */
export const ghostTask: TextsOf<typeof GHOST_TASK_TEXTS> = {
  confirmTitle: 'Permitir esta etapa?',
  confirmDesc: 'O assistente precisa da sua permissão para continuar neste app.',
  deletesDesc: 'Isso exclui algo no app.',
  confirmBtn: 'Permitir',
  cancelBtn: 'Não permitir',
  autoRunning: 'Começando…',
  inputting: 'Digitando…',
  finalizing: 'Tocando…',
  sensing: 'Aguardando o app…',
  scrolling: 'Rolando…',
  verifying: 'Verificando…',
  processing: 'Trabalhando nisso…',
  completed: 'Concluído',
  switchedManual: 'Você assumiu o controle',
  cancelled: 'Interrompido',
  smoothFinish: 'Não foi possível concluir',
  cannotStart: 'Não foi possível começar',
};

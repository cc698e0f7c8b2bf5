/*
 * Portuguese showcase wording: app names, subject areas, and the evolution group's default inputs
 * and toasts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SHOWCASE_TEXTS } from './en';

/**
 * toastExport uses the gerund "Exportando" for work under way, and toastChart the participle
 * "atualizado" for work done. Keep the two distinct when editing either.
 */
export const showcase: TextsOf<typeof SHOWCASE_TEXTS> = {
  apps: {
    holiday: 'Agenda de feriados',
    ledger: 'Livro de contas',
    todo: 'Gerenciador de tarefas',
    current: 'App atual',
  },
  domains: {
    finance: 'Finanças e orçamento',
    focus: 'Gestão do tempo e foco',
    tasks: 'Tarefas e notas',
    music: 'Música e sons',
    art: 'Inspiração e artes visuais',
    calc: 'Cálculo e ferramentas científicas',
  },
  evolution: {
    defaultRequirement: 'Melhorar as funções e o uso do app',
    defaultMemoItem: 'Comprar alimentos frescos e frutas',
    toastChart: 'Painel de estatísticas atualizado',
    toastExport: 'Exportando o relatório CSV…',
    daysUnit: 'dias',
  },
};

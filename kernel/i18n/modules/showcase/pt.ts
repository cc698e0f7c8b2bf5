import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SHOWCASE_TEXTS } from './en';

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
    defaultMemoItem: 'Comprar alimentos frescos e frutas',
  },
};

/*
 * Supplies the Portuguese labels for task options; low and medium are feminine to agree with
 * "prioridade", while "Urgente" has one form.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TASK_OPTIONS_TEXTS } from './en';

export const taskOptions: TextsOf<typeof TASK_OPTIONS_TEXTS> = {
  tags: {
    work: 'Trabalho',
    design: 'Design',
    reading: 'Leitura',
    coding: 'Código',
    life: 'Vida',
    research: 'Pesquisa',
  },
  due: {
    today: 'Hoje',
    tomorrow: 'Amanhã',
    weekend: 'Fim de semana',
    next_week: 'Próxima semana',
  },
  priority: {
    low: 'Baixa',
    medium: 'Média',
    high: 'Urgente',
  },
};

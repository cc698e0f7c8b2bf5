/*
 * Holds the Portuguese wording, in Brazilian usage such as "celular" and "Me ajude", for counters,
 * helper roles, the task prompt and starter plans. The prompt lines are separate strings, each
 * with at most one slot, so a detail or an agent line can be handled apart from the rest.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TODAY_AGENTS_TEXTS } from './en';

/**
 * "concluídas" and "Planejadas" agree with the feminine plural "tarefas"; if stepTasks were given
 * another noun, those endings would need checking. A count of 3 reads "Planejadas: 3". The
 * footer's "em aberto" repeats pendingTag, which lets the reader of the prompt find the step it
 * means. Slot names such as {done} stay in English.
 */
export const todayAgents: TextsOf<typeof TODAY_AGENTS_TEXTS> = {
  bar: {
    tovraneMeta: '{done} de {all} concluídas',
    tasksMeta: '{done} de {all} concluídas',
    stepTasks: 'Tarefas',
    stepTovraneActive: 'Planejadas: {count}',
    stepAgentAnalysis: 'Planeje uma tarefa',
    stepSecondBrain: 'Escreva um relatório',
  },
  team: {
    visual: {
      name: 'Ilustrador',
      role: 'Transforma ideias em imagens',
    },
    aesthetic: {
      name: 'Consultor de design',
      role: 'Cuida da forma e do estilo',
    },
    dev: {
      name: 'Criador de apps',
      role: 'Transforma planos em apps',
    },
    writer: {
      name: 'Redator',
      role: 'Encontra as palavras certas',
    },
    analyst: {
      name: 'Pesquisador',
      role: 'Compara, confere e resume',
    },
    general: {
      name: 'Organizador',
      role: 'Faz tudo andar',
    },
  },
  seed: {
    header: 'Me ajude a concluir esta tarefa.',
    taskName: 'Tarefa: {title}',
    taskDetail: 'Detalhes: {body}',
    assignedAgent: 'Agente: {agent}',
    planSection: 'Plano:\n{plan}',
    footer: 'Comece pelo primeiro passo em aberto e me pergunte o que precisar.',
    doneTag: 'feito',
    pendingTag: 'em aberto',
    noSteps: 'Ainda não há plano. Sugira alguns passos primeiro.',
  },
  steps: {
    visual: [
      'Reúna três imagens de que você gosta',
      'Escolha cores e formato',
      'Faça um rascunho em “Criar”',
    ],
    aesthetic: ['Veja dois bons exemplos', 'Anote por que funcionam', 'Experimente no seu design'],
    collaboration: ['Liste quem participa', 'Combine as datas', 'Envie a todos um resumo curto'],
    reads: ['Escolha o capítulo', 'Leia longe do celular', 'Anote três ideias'],
    coding: ['Escreva o que ele deve fazer', 'Faça a menor versão', 'Teste e corrija as falhas'],
    general: ['Escreva o que “{title}” exige', 'Comece pela menor parte', 'Veja o que falta'],
  },
};

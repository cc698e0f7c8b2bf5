/*
 * Provides the Portuguese assistant texts as a constant object, in the Brazilian style with você.
 * One group instructs the assistant and the others speak to the user, yet both use the same form
 * of address. The keys mirror the English definition, and because that import is a type, this
 * module can be loaded without it.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_TEXTS } from './en';

/**
 * blankTitle and blankBody belong together: the first says the history is empty, the second that a
 * sent message will fill it, so they should be read as a pair when either is reworded. The blocks
 * text asks for JSON without a code fence, so that the reply holds the JSON and nothing around it.
 * “Tentar de novo” in resendNotice has to stay the same as the button's label.
 */
export const assistant: TextsOf<typeof ASSISTANT_TEXTS> = {
  chat: {
    prompt: {
      persona:
        'Você é o assistente do Orvanta, um app em que as pessoas conversam, criam imagens, músicas, vídeos e pequenos apps e guardam notas e tarefas. Seja gentil, claro e breve, e responda no idioma do usuário.',
      thread: {
        chat: 'Responda a perguntas e ajude a planejar e a criar. Se um pedido não estiver claro, faça uma única pergunta curta.',
        improve:
          'Esta conversa é para melhorar o Orvanta. Transforme cada desejo em uma sugestão clara com os próximos passos e nunca diga que algo já foi alterado.',
        notifs:
          'Esta conversa é sobre notificações e lembretes. Explique o que significam e o que fazer em seguida.',
        swarm:
          'Veja a pergunta de vários ângulos, cada um com o nome do seu especialista, e termine com uma recomendação em comum.',
      },
      blocks:
        'Escreva em Markdown. Quando botões ou cartões ajudarem mais do que palavras, responda só com este JSON, sem bloco de código e apenas com os blocos necessários. Cite um app só se o id dele tiver sido informado:',
    },
    resendNotice:
      'Esta mensagem ainda espera uma resposta. Toque em “Tentar de novo” para reenviar.',
  },
  conversation: {
    title: 'Chat',
    pickTitle: 'Chat não encontrado',
    pickBody:
      'Este link não leva a nenhum chat conhecido. Todos os seus chats estão no assistente.',
    pickAction: 'Abrir o assistente',
    pickActionReading: 'Abrir o assistente com todos os seus chats',
  },
  send: {
    stillReplying: 'Um momento, a resposta ainda está sendo escrita',
    warmingUp: 'O assistente está se preparando, tente daqui a pouco',
  },
  sections: {
    railLabel: 'Chats e ferramentas',
    label: { history: 'Histórico', feedback: 'Opinião', more: 'Mais' },
  },
  historySection: {
    listA11y: 'Seus chats anteriores',
    blankTitle: 'Nenhum chat ainda',
    blankBody: 'Envie uma mensagem e ela vai aparecer aqui.',
    backLabel: 'Todos os chats',
    detailA11y: 'Este chat completo',
  },
  moreSection: {
    prefsTitle: 'Preferências',
    fabLabel: 'Botão do assistente',
    fabHint: 'Deixa o assistente a um toque em todas as telas',
    hapticLabel: 'Vibração',
    hapticHint: 'Um toque leve ao pressionar',
    aboutTitle: 'Sobre o assistente',
    aboutBody: [
      'O assistente pode errar. Confira o que for importante.',
      'Seus chats ficam guardados só na sua conta.',
    ],
  },
};

/*
 * Portuguese texts for an inbox, from unread counts and filters to search and undo. Strings cover
 * fixed wording and may hold slots like {count} or {q}, while functions build the sentences whose
 * nouns and adjectives must agree with a number.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { INBOX_TEXTS } from './en';

export const inbox: TextsOf<typeof INBOX_TEXTS> = {
  // Only exactly 1 is singular, so 0 gives "0 não lidas" and 1 gives "1 não lida".
  unreadCount: (count) => (count === 1 ? '1 não lida' : `${count} não lidas`),
  filterEmptyTitle: (label) => `Nada de novo em ${label}`,
  filterEmptyBody: 'Há novidades em outras categorias: volte para todas.',
  viewAll: 'Ver tudo',
  unread: 'Não lidas',
  unreadEmptyTitle: 'Tudo em dia',
  unreadEmptyBody: 'Você leu todas as mensagens. As anteriores estão em “Tudo”.',
  caughtUp: 'Tudo lido',
  // The count refers to unread messages, so "lida" stays feminine although "resultados" is
  // masculine.
  unreadFound: (count) =>
    count === 1 ? '1 não lida nestes resultados' : `${count} não lidas nestes resultados`,
  caughtUpFound: 'Tudo lido nestes resultados',
  messageCount: (count) => (count === 1 ? '1 mensagem' : `${count} mensagens`),
  more: 'Mostrar mais {count}',
  fold: 'Recolher',
  refresh: 'Atualizar mensagens',
  refreshing: 'Atualizando',
  refreshFailed: 'Não foi possível acessar suas mensagens. Tente de novo em instantes',
  // Noun and adjective change together: 1 gives "1 mensagem nova", 4 gives "4 mensagens novas".
  refreshedNew: (count) => (count === 1 ? '1 mensagem nova' : `${count} mensagens novas`),
  refreshedNone: 'Suas mensagens estão em dia',
  goJob: 'Ver criação',
  goApp: 'Abrir app',
  goRoute: 'Ir até lá',
  // The label lands mid-sentence, and "lido" does not change to match its gender.
  markAllIn: (label) => `Marcar ${label} como lido`,
  markedRead: (count) =>
    count === 1 ? '1 mensagem marcada como lida' : `${count} mensagens marcadas como lidas`,
  markUnread: 'Marcar como não lida',
  markedUnread: 'Marcada como não lida',
  undo: 'Desfazer',
  // The verb also agrees, "voltou" for 1 and "voltaram" otherwise, so whole sentences are
  // branched.
  markedUnreadCount: (count) =>
    count === 1 ? '1 mensagem voltou a não lida' : `${count} mensagens voltaram a não lidas`,
  undoNotYours: 'Essas mensagens são da conta anterior e não estão mais nesta caixa',
  inboxEmptyTitle: 'Nenhuma mensagem ainda',
  inboxEmptyBody: 'As novidades das suas criações e dos seus seguidores aparecem aqui.',
  placeholder: 'Pesquisar nas mensagens',
  emptyTitle: 'Nenhuma mensagem encontrada',
  emptyBody: 'Nada corresponde a “{q}”. Tente outras palavras ou limpe a pesquisa.',
  emptyAction: 'Limpar pesquisa',
  emptySearchAll: 'Pesquisar “{q}” em tudo',
  markAllFound: (count) =>
    count === 1 ? 'Marcar 1 resultado como lido' : `Marcar ${count} resultados como lidos`,
  recentTitle: 'Pesquisas recentes',
  recentClear: 'Limpar',
};

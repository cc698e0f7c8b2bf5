/*
 * Portuguese wording for clearing local data and resetting settings, addressed to the user as
 * «você». Functions handle the entries with a count or a list, and constants handle the rest. The
 * English definition gives the parameters their types without being loaded at run time.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CLEAR_DATA_TEXTS } from './en';

export const clearData: TextsOf<typeof CLEAR_DATA_TEXTS> = {
  title: 'Neste aparelho',
  cacheDesc: 'Apps abertos há pouco e criações que você ocultou',
  recents: (count) => (count === 1 ? '1 app aberto há pouco' : `${count} apps abertos há pouco`),
  // «criação» becomes «criações» and the adjective follows, so 1 needs its own text; 0 and 2 take
  // the plural.
  hides: (count) => (count === 1 ? '1 criação oculta' : `${count} criações ocultas`),
  nothing: 'Nada para limpar',
  working: 'Limpando…',
  cacheConfirm:
    'Os apps abertos há pouco são esquecidos, e as criações ocultas voltam a aparecer em “Descobrir”.',
  cleared: (list) => `Limpo: ${list}`,
  returning: (list) => `Volta na próxima abertura: ${list}`,
  terms: 'Limpar pesquisas recentes',
  termsDesc: 'O que você pesquisou nas suas listas',
  termsConfirm:
    'Suas listas esquecem o que você pesquisou. O histórico da pesquisa geral continua.',
  again: 'Limpar de novo',
  traces: 'Limpar curtidas e marcas de leitura',
  tracesDesc: 'Curtidas e perfis seguidos em “Maravilhas”, e as notificações que você leu',
  tracesConfirm:
    'Suas curtidas e perfis seguidos em “Maravilhas” somem, e notificações podem voltar a aparecer como não lidas.',
  receipts: 'Limpar números de pedido e referências',
  receiptsDesc: 'O que você informa ao perguntar sobre uma compra ou um feedback',
  receiptsConfirm: 'Você não poderá mais informá-los ao perguntar sobre uma compra ou um feedback.',
  resetScope: (count) =>
    count === 1 ? '1 configuração alterada' : `${count} configurações alteradas`,
  resetNothing: 'Tudo está no padrão',
  resetWorking: 'Redefinindo…',
  resetConfirm: 'Sua conta e suas criações continuam como estão.',
  // The list goes in untouched after a fixed label, so the wording is the same for one item or
  // several.
  resetList: (list) => `Volta ao padrão: ${list}`,
  // Testing cleared avoids announcing zero cleared searches: (0, 2) says the clearing is temporary
  // and that 2 return, (5, 2) gives both numbers.
  termsSomeReturn: (cleared, returning) =>
    cleared > 0
      ? `Pesquisas limpas: ${cleared}. Voltam na próxima abertura: ${returning}.`
      : `Limpo por enquanto. Pesquisas que voltam na próxima abertura: ${returning}.`,
  // (5, 1) reads as 5 cleared and 1 remaining, (0, 1) only as 1 remaining.
  termsNotAll: (cleared, left) =>
    cleared > 0
      ? `Pesquisas limpas: ${cleared}. Restam: ${left}. Limpe de novo.`
      : `Pesquisas que restam: ${left}. Limpe de novo.`,
};

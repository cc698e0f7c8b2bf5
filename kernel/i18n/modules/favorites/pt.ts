/*
 * Portuguese wording for a searchable favourites view, with messages for searches that match
 * nothing and lists that hold nothing yet.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FAVORITES_TEXTS } from './en';

/**
 * With "mapa" in place of {q}, emptySearchAll reads Pesquisar “mapa” em tudo; the curly quotes
 * belong to the text, the braces to the placeholder.
 */
export const favorites: TextsOf<typeof FAVORITES_TEXTS> = {
  placeholder: 'Pesquisar nos favoritos',
  emptyTitle: 'Nada corresponde a essa palavra',
  emptyBody:
    'Nada aqui corresponde a “{q}”. Tente outras palavras ou limpe a pesquisa para ver tudo.',
  emptyAction: 'Limpar pesquisa',
  emptySearchAll: 'Pesquisar “{q}” em tudo',
  recentTitle: 'Recentes',
  recentClear: 'Limpar',
  goDiscover: 'Ir para “Descobrir”',
  starsEmptyTitle: 'Nada salvo ainda',
  starsEmptyBody: 'Os apps e as criações que você salvar aparecem aqui.',
  recentEmptyTitle: 'Nenhum app aberto ainda',
  recentEmptyBody: 'Os apps que você abrir aparecem aqui.',
  backToStars: 'Ver favoritos',
  worksEmptyTitle: 'Nenhuma criação favorita ainda',
  worksEmptyBody: 'Adicione uma criação aos favoritos e ela vai aparecer aqui.',
  goWorks: 'Ver suas criações',
  onlyOwnWorks: 'Por enquanto, você só salvou suas próprias criações',
};

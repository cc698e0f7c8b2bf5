/*
 * Italian wording for a searchable favourites view, with messages for searches that match nothing
 * and lists not yet filled.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FAVORITES_TEXTS } from './en';

/**
 * onlyOwnWorks is not an empty-list text: it says that the works saved so far are all the user's
 * own, while worksEmptyTitle covers having none.
 */
export const favorites: TextsOf<typeof FAVORITES_TEXTS> = {
  placeholder: 'Cerca nei preferiti',
  emptyTitle: 'Niente corrisponde a questa parola',
  emptyBody:
    'Qui niente corrisponde a “{q}”. Prova altre parole o cancella la ricerca per vedere tutto.',
  emptyAction: 'Cancella ricerca',
  emptySearchAll: 'Cerca “{q}” ovunque',
  recentTitle: 'Recenti',
  recentClear: 'Cancella',
  goDiscover: 'Vai a “Scopri”',
  starsEmptyTitle: 'Ancora niente di salvato',
  starsEmptyBody: 'Qui trovi le app e le creazioni che salvi.',
  recentEmptyTitle: 'Nessuna app aperta finora',
  recentEmptyBody: 'Qui trovi le app che apri.',
  backToStars: 'Mostra i preferiti',
  worksEmptyTitle: 'Ancora nessuna creazione preferita',
  worksEmptyBody: 'Aggiungi una creazione ai preferiti e la troverai qui.',
  goWorks: 'Vedi le tue creazioni',
  onlyOwnWorks: 'Finora hai salvato solo le tue creazioni',
};

/*
 * Norwegian wording for a searchable favourites view, with messages for searches without a match
 * and for empty lists.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FAVORITES_TEXTS } from './en';

/**
 * emptyBody advises "tøm søket" and emptyAction bears the same words, while recentClear is the
 * bare "Tøm"; keep the first pair in step.
 */
export const favorites: TextsOf<typeof FAVORITES_TEXTS> = {
  placeholder: 'Søk i favorittene dine',
  emptyTitle: 'Ingenting passer til det ordet',
  emptyBody: 'Ingenting her passer til «{q}». Prøv andre ord, eller tøm søket for å se alt.',
  emptyAction: 'Tøm søket',
  emptySearchAll: 'Søk overalt etter «{q}»',
  recentTitle: 'Nylige',
  recentClear: 'Tøm',
  goDiscover: 'Til «Utforsk»',
  starsEmptyTitle: 'Ingenting lagret ennå',
  starsEmptyBody: 'Apper og verk du lagrer, vises her.',
  recentEmptyTitle: 'Ingen apper åpnet ennå',
  recentEmptyBody: 'Apper du åpner, vises her.',
  backToStars: 'Vis favoritter',
  worksEmptyTitle: 'Ingen favorittverk ennå',
  worksEmptyBody: 'Legg til et verk i favorittene dine, så vises det her.',
  goWorks: 'Se verkene dine',
  onlyOwnWorks: 'Så langt har du bare lagret egne verk',
};

/*
 * Swedish wording for a searchable favourites view, with messages for searches without a match and
 * for empty lists.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FAVORITES_TEXTS } from './en';

/**
 * Swedish opens and closes a quotation with the same ” mark, so the identical pair around {q} and
 * Upptäck is intended typography.
 */
export const favorites: TextsOf<typeof FAVORITES_TEXTS> = {
  placeholder: 'Sök bland dina favoriter',
  emptyTitle: 'Inget matchar det ordet',
  emptyBody: 'Inget här matchar ”{q}”. Prova andra ord eller rensa sökningen för att se allt.',
  emptyAction: 'Rensa sökning',
  emptySearchAll: 'Sök överallt efter ”{q}”',
  recentTitle: 'Senaste',
  recentClear: 'Rensa',
  goDiscover: 'Till ”Upptäck”',
  starsEmptyTitle: 'Inget sparat än',
  starsEmptyBody: 'Appar och verk du sparar visas här.',
  recentEmptyTitle: 'Inga appar öppnade än',
  recentEmptyBody: 'Appar du öppnar visas här.',
  backToStars: 'Visa favoriter',
  worksEmptyTitle: 'Inga favoritverk än',
  worksEmptyBody: 'Lägg till ett verk i dina favoriter så visas det här.',
  goWorks: 'Se dina verk',
  onlyOwnWorks: 'Hittills har du bara sparat egna verk',
};

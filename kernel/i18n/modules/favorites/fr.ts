/*
 * French wording for a searchable favourites view, with messages for fruitless searches and empty
 * lists, addressing the reader as "vous".
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FAVORITES_TEXTS } from './en';

export const favorites: TextsOf<typeof FAVORITES_TEXTS> = {
  placeholder: 'Rechercher dans vos favoris',
  emptyTitle: 'Rien ne correspond à ce mot',
  emptyBody:
    'Rien ne correspond à «\u00a0{q}\u00a0» ici. Essayez d’autres mots ou effacez la recherche pour tout voir.',
  emptyAction: 'Effacer la recherche',
  emptySearchAll: 'Rechercher «\u00a0{q}\u00a0» partout',
  recentTitle: 'Recherches récentes',
  recentClear: 'Effacer',
  goDiscover: 'Ouvrir «\u00a0Découvrir\u00a0»',
  starsEmptyTitle: 'Rien d’enregistré pour l’instant',
  starsEmptyBody: 'Les apps et créations que vous enregistrez s’affichent ici.',
  recentEmptyTitle: 'Aucune app ouverte pour l’instant',
  recentEmptyBody: 'Les apps que vous ouvrez s’affichent ici.',
  backToStars: 'Voir les favoris',
  worksEmptyTitle: 'Aucune création en favori',
  worksEmptyBody: 'Ajoutez une création à vos favoris et elle s’affichera ici.',
  goWorks: 'Voir vos créations',
  onlyOwnWorks: 'Pour l’instant, vous n’avez enregistré que vos propres créations',
};

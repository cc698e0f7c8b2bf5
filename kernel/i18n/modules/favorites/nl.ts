/*
 * Dutch wording for a searchable favourites view, with messages for searches without a match and
 * for empty lists.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FAVORITES_TEXTS } from './en';

/**
 * The quotes around {q} and Ontdek are the curly ‘ and ’; a straight apostrophe there would end
 * the string literal unless escaped.
 */
export const favorites: TextsOf<typeof FAVORITES_TEXTS> = {
  placeholder: 'Zoek in je favorieten',
  emptyTitle: 'Niets past bij dit woord',
  emptyBody:
    'Hier past niets bij ‘{q}’. Probeer andere woorden of wis de zoekopdracht om alles te zien.',
  emptyAction: 'Zoekopdracht wissen',
  emptySearchAll: 'Overal zoeken naar ‘{q}’',
  recentTitle: 'Recent',
  recentClear: 'Wissen',
  goDiscover: 'Naar ‘Ontdek’',
  starsEmptyTitle: 'Nog niets bewaard',
  starsEmptyBody: 'Apps en werken die je bewaart, verschijnen hier.',
  recentEmptyTitle: 'Nog geen apps geopend',
  recentEmptyBody: 'Apps die je opent, verschijnen hier.',
  backToStars: 'Favorieten tonen',
  worksEmptyTitle: 'Nog geen favoriete werken',
  worksEmptyBody: 'Voeg een werk toe aan je favorieten en het verschijnt hier.',
  goWorks: 'Je werken bekijken',
  onlyOwnWorks: 'Je hebt tot nu toe alleen eigen werken bewaard',
};

/*
 * German wording for a searchable favourites view, from the search field to the notes shown for
 * empty lists, addressing the reader as "du".
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FAVORITES_TEXTS } from './en';

/**
 * The emptyBody sentence tells the user to clear the search in the same words as emptyAction
 * ("Suche löschen"), so change the two together.
 */
export const favorites: TextsOf<typeof FAVORITES_TEXTS> = {
  placeholder: 'Favoriten durchsuchen',
  emptyTitle: 'Hier passt nichts zu diesem Wort',
  emptyBody:
    'Hier passt nichts zu „{q}“. Versuche es anders, oder lösch die Suche, um alles zu sehen.',
  emptyAction: 'Suche löschen',
  emptySearchAll: 'Überall nach „{q}“ suchen',
  recentTitle: 'Zuletzt gesucht',
  recentClear: 'Löschen',
  goDiscover: 'Zu „Entdecken“',
  starsEmptyTitle: 'Noch nichts gemerkt',
  starsEmptyBody: 'Hier erscheinen Apps und Werke, die du dir merkst.',
  recentEmptyTitle: 'Noch keine App geöffnet',
  recentEmptyBody: 'Hier erscheinen Apps, die du öffnest.',
  backToStars: 'Favoriten anzeigen',
  worksEmptyTitle: 'Noch keine Lieblingswerke',
  worksEmptyBody: 'Füg ein Werk zu deinen Favoriten hinzu, dann erscheint es hier.',
  goWorks: 'Deine Werke ansehen',
  onlyOwnWorks: 'Bisher hast du dir nur eigene Werke gemerkt',
};

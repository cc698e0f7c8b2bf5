/*
 * Spanish wording for a searchable favourites view, with messages for a search that finds nothing
 * and for lists that hold nothing yet.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FAVORITES_TEXTS } from './en';

/**
 * Two subjects share the "recent" prefix: recentEmptyTitle and recentEmptyBody speak of opened
 * apps, whereas recentTitle and recentClear are generic enough to head and empty any list.
 */
export const favorites: TextsOf<typeof FAVORITES_TEXTS> = {
  placeholder: 'Buscar en tus favoritos',
  emptyTitle: 'Nada coincide con esa palabra',
  emptyBody:
    'Aquí nada coincide con «{q}». Prueba con otras palabras o borra la búsqueda para verlo todo.',
  emptyAction: 'Borrar búsqueda',
  emptySearchAll: 'Buscar «{q}» en todas partes',
  recentTitle: 'Recientes',
  recentClear: 'Borrar',
  goDiscover: 'Ir a «Descubrir»',
  starsEmptyTitle: 'Aún no has guardado nada',
  starsEmptyBody: 'Las apps y creaciones que guardes aparecerán aquí.',
  recentEmptyTitle: 'Aún no has abierto ninguna app',
  recentEmptyBody: 'Las apps que abras aparecerán aquí.',
  backToStars: 'Ver favoritos',
  worksEmptyTitle: 'Aún no tienes creaciones favoritas',
  worksEmptyBody: 'Añade una creación a tus favoritos y aparecerá aquí.',
  goWorks: 'Ver tus creaciones',
  onlyOwnWorks: 'Por ahora solo has guardado tus propias creaciones',
};

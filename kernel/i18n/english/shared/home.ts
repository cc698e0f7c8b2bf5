/*
 * Extends the English home texts with the messages of a feed that loads more as the user scrolls.
 */
import { EN_HOME } from '@/kernel/i18n/english/home';

/**
 * Keys written after the spread win over equal ones in EN_HOME.
 */
export const enHome = {
  ...EN_HOME,
  feedLoadingMoreApps: 'Loading more apps…',
  feedLoadingMoreCreations: 'Loading more creations…',
  feedLoadMoreA11y: 'Load more creations',
  feedScrollOrTapMore: 'Scroll or tap to load more',
  feedExploreMoreA11y: 'Explore more in Discover channel',
  feedAllAppsLoaded: 'All curated apps loaded · Explore App Center →',
  feedAllWorksLoaded: 'All channel creations loaded · Explore Discover →',
};

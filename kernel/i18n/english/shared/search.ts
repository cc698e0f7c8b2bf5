/**
 * Words the search view and the saving of favorites from it.
 */
export const enSearch = {
  open: 'Open',
  title: 'Search',
  favorites: 'Favorites',
  starNeedSignIn: 'Sign in to save favorites',
  starMissed: 'Couldn’t update your favorites — try again',
  listMessages: 'Messages',
};

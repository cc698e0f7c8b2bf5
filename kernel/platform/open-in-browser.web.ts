import { openOutside } from './open-outside';

/** The app stands in a browser already: a page of its own is a new tab. */
export const openInBrowser = openOutside;

import { ownLink } from '@/kernel/platform/own-link';
import { siteRoot } from './site-root';

/** An address with a path, or without a certificate, is a test server: nobody else could follow a link to it. */
const PLAIN_ORIGIN = /^https:\/\/[^/?#\s]+$/i;

/** The public link to a path of the web site, or into the app where the build has no public site. Empty without a path. */
export function shareLinkFor(path: string): string {
  const place = path.trim().replace(/^\/+/, '');
  if (place === '') return '';
  const root = siteRoot().trim();
  return PLAIN_ORIGIN.test(root) ? `${root}/${place}` : ownLink(place);
}

/** Of a published work. */
export function contentShareLink(contentId: string): string {
  return linkWith('explore?content=', contentId);
}

export function appShareLink(appId: string): string {
  return linkWith('market?app=', appId);
}

function linkWith(start: string, id: string): string {
  const name = id.trim();
  return name === '' ? '' : shareLinkFor(`${start}${encodeURIComponent(name)}`);
}

import { siteRoot } from '@/kernel/env/site-root';

const ALLOWED_SCHEMES = ['https:', 'revididavu:', 'orvanta:'];

/** Whether the app follows a link at all. A link may come from anybody, so everything else is refused. */
export function isAllowedHref(text: string): boolean {
  const href = text.trim();
  if (href.startsWith('/')) return isSitePath(href);
  // The web site of a build may have an address of its own, even one without https.
  if (href.startsWith(`${siteRoot()}/`)) return true;
  const lowered = href.toLowerCase();
  return ALLOWED_SCHEMES.some((scheme) => lowered.startsWith(scheme));
}

/** A path of this app. Two slashes, or a slash and a backslash, would lead to another host. */
export function isSitePath(text: string): boolean {
  // Browsers overlook these characters, and see the second slash behind them.
  return /^\/(?![/\\])/.test(text.replace(/[\t\n\r]/g, ''));
}

/** An address as people write it down. */
export function plainUrl(url: string): string {
  return url.replace(/^https?:\/\//i, '');
}

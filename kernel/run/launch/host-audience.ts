import { isAmongHosts } from '@/kernel/apps/page/navigation-rule';
import { isLoopbackHost } from '@/kernel/env/loopback';
import { parseUrl } from '@/kernel/env/url-host';

/** The origin that may take over a session on the run host; null where none is safe enough. */
export function hostAudienceOrigin(
  runBaseUrl: string,
  allowedHosts: readonly string[],
): string | null {
  const url = parseUrl(runBaseUrl.trim());
  if (!url || !isBare(url) || !isAmongHosts(url.hostname.toLowerCase(), allowedHosts)) return null;
  const isSafe =
    url.protocol === 'https:' || (url.protocol === 'http:' && isLoopbackHost(url.hostname));
  return isSafe ? url.origin : null;
}

/** Whether the address has no user name, password, query or fragment. */
export function isBare({ username, password, search, hash }: URL): boolean {
  return username + password + search + hash === '';
}

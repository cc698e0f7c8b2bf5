import { isDevChannel } from '@/kernel/env/app-channel';
import { isLoopbackHost } from '@/kernel/env/loopback';
import { hostOf, parseUrl } from '@/kernel/env/url-host';

export type NavigationVerdict =
  | { allowed: true; url: URL }
  | {
      allowed: false;
      reason: 'malformed-url' | 'credentials-in-url' | 'host-not-allowed' | 'insecure-scheme';
    };

/** Addresses that carry their content in themselves, or that show what the opening page has made. */
const OWN_CONTENT = /^(?:about|data|blob):/;
const PRIVATE_NETWORK = /^(?:10\.\d{1,3}|192\.168|172\.(?:1[6-9]|2\d|3[01]))\.\d{1,3}\.\d{1,3}$/;

/**
 * Whether a micro-app may load this address. Any page that it loads gets access to the device, wherever the page is
 * hosted. `data:` addresses and the like pass here, but no app can be started from one: `sanitizeExternalRunUrl`
 * removes them before.
 */
export function evaluateNavigation(
  address: string,
  allowedHosts: readonly string[],
): NavigationVerdict {
  const text = address.trim();
  const url = parseUrl(text);
  if (OWN_CONTENT.test(text)) return { allowed: true, url: url ?? new URL('about:blank') };
  if (!url) return { allowed: false, reason: 'malformed-url' };
  if (url.username || url.password) return { allowed: false, reason: 'credentials-in-url' };

  const host = url.hostname.toLowerCase();
  const isLocal = isLoopbackHost(host) || PRIVATE_NETWORK.test(host);
  if (!isLocal && !isAmongHosts(host, allowedHosts) && !isDevChannel()) {
    return { allowed: false, reason: 'host-not-allowed' };
  }
  const isPlainAllowed = url.protocol === 'http:' && (isLocal || isDevChannel());
  return url.protocol === 'https:' || isPlainAllowed
    ? { allowed: true, url }
    : { allowed: false, reason: 'insecure-scheme' };
}

export function isAllowedHostUrl(address: string, allowedHosts: readonly string[]): boolean {
  return evaluateNavigation(address, allowedHosts).allowed;
}

/** The host itself, and every one below it. */
export function isAmongHosts(host: string, allowedHosts: readonly string[]): boolean {
  return normalizeAllowedHosts(allowedHosts).some(
    (allowed) => host === allowed || host.endsWith(`.${allowed}`),
  );
}

/** Each host once, without its port. What names more than a host is no entry. */
export function normalizeAllowedHosts(allowedHosts: readonly string[]): string[] {
  const hosts = allowedHosts.map((entry) => {
    const name = entry.trim();
    return name === '' || /[/@*]/.test(name) ? null : hostOf(`https://${name}`);
  });
  return [...new Set(hosts.filter((host) => host !== null))];
}

/** For web views that ask for a list of origins. @public */
export function allowedOriginPatterns(allowedHosts: readonly string[]): string[] {
  return normalizeAllowedHosts(allowedHosts).flatMap((host) => [
    `http://${host}`,
    `https://${host}`,
  ]);
}

import { getAppEnv } from '@/kernel/env/app-env';
import { isNumericOrLoopbackHost } from '@/kernel/env/loopback';
import { platformHosts } from '@/kernel/env/platform-hosts';
import { DEFAULT_RUN_BASE_URL } from '@/kernel/env/resolve-endpoints';
import { parseUrl } from '@/kernel/env/url-host';

const WEB_PORTS = ['', '80', '443'];

/**
 * Makes a whole web address of whatever names an app's page in a link, a list or a job; "" for what can be none.
 * Whether a page may be loaded from there is for `evaluateNavigation` to say.
 */
export function sanitizeExternalRunUrl(address: string | null | undefined): string {
  const text = address?.trim() ?? '';
  if (!text) return '';
  const url = parseUrl(text);
  return url ? placePage(url, text) : placePath(text);
}

/** Pages have moved between the platform's hosts, and a machine's own address means nothing to a phone. */
function placePage(
  { protocol, origin, hostname, port, pathname, search, hash }: URL,
  text: string,
) {
  // Checked first: in a `data:` address the sender of the link writes the page, whatever else the address seems to
  // name.
  if (protocol !== 'https:' && protocol !== 'http:') return '';
  const { cdn, retiredCdn, legacyApps, officialApps } = platformHosts;
  const rest = pathname + search;
  const isRunPage = pathname.startsWith('/run') && [cdn, retiredCdn].includes(hostname);
  if (isRunPage) return runBase() + rest + hash;
  if (origin === legacyApps && pathname.startsWith('/apps/')) return officialApps + rest + hash;
  return isNumericOrLoopbackHost(hostname) || !WEB_PORTS.includes(port) ? runBase() + rest : text;
}

function placePath(text: string): string {
  if (text.startsWith('/apps/')) return platformHosts.officialApps + text;
  if (text.startsWith('/official/')) return platformHosts.officialFormats + text;
  return runBase() + (text.startsWith('/') ? text : `/${text}`);
}

export function runBase(): string {
  const { runBaseUrl } = getAppEnv();
  const base = /^http/.test(runBaseUrl) ? runBaseUrl : DEFAULT_RUN_BASE_URL;
  return base.replace(/\/+$/, '').replace(platformHosts.retiredDomain, platformHosts.domain);
}

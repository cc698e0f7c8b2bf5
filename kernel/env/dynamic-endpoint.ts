import { PRODUCT_DOMAIN, RETIRED_DOMAIN } from './build-settings';
import { isLoopbackUrl } from './loopback';
import { presentApiHost, presentDomain } from './resolve-endpoints';

interface DynamicEndpoint {
  rootDomain: string | null;
  apiBaseUrl: string | null;
  payTenant: string | null;
}

const NOTHING_SET: DynamicEndpoint = { rootDomain: null, apiBaseUrl: null, payTenant: null };
const API_HOSTS = new Set([`api.${PRODUCT_DOMAIN}`, `api.${RETIRED_DOMAIN}`]);

let endpoint = NOTHING_SET;

export function getDynamicEndpoint(): DynamicEndpoint {
  return { ...endpoint };
}

/**
 * Where the server wants the app to call from now on, until the next start. False when it was refused:
 * only the product's own API hosts may receive the user's token, and never in the clear.
 */
export function setDynamicEndpoint(update: Partial<DynamicEndpoint>): boolean {
  if (!update.rootDomain && !update.apiBaseUrl) {
    endpoint = NOTHING_SET;
    return true;
  }
  const rootDomain = presentDomain((update.rootDomain ?? '').trim().toLowerCase());
  const apiBaseUrl = presentApiHost((update.apiBaseUrl ?? '').trim());
  if (rootDomain && rootDomain !== PRODUCT_DOMAIN) return false;
  if (apiBaseUrl && !isTrustedApi(apiBaseUrl)) return false;
  endpoint = {
    rootDomain: PRODUCT_DOMAIN,
    apiBaseUrl: apiBaseUrl || `https://api.${PRODUCT_DOMAIN}`,
    payTenant: update.payTenant === undefined ? endpoint.payTenant : update.payTenant,
  };
  return true;
}

function isTrustedApi(url: string): boolean {
  if (isLoopbackUrl(url)) return true;
  try {
    const { protocol, hostname } = new URL(url);
    return protocol === 'https:' && API_HOSTS.has(hostname.toLowerCase());
  } catch {
    return false;
  }
}

import { buildSettings } from './build-settings';
import { DEFAULT_PRIMARY_DOMAIN } from './resolve-endpoints';

/** The root of the product's web site, without a trailing slash. No server's word moves it. */
export function siteRoot(): string {
  return buildSettings.webBaseUrl.replace(/\/+$/, '') || `https://${DEFAULT_PRIMARY_DOMAIN}`;
}

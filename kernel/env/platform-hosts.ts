import { buildSettings, PRODUCT_DOMAIN, RETIRED_DOMAIN } from './build-settings';
import { ACTIVE_CDN_BASE_URL } from './resolve-endpoints';
import { hostOf } from './url-host';

/** Who serves the pages of micro-apps, by what they are for. Origins have no slash at the end. */
export const platformHosts = {
  /** Pages below "/apps/". */
  officialApps: buildSettings.officialAppOrigin,
  /** Pages below "/official/". */
  officialFormats: buildSettings.officialFormatOrigin,
  /** Where the official pages stood before; their icons still do. */
  legacyApps: buildSettings.legacyAppOrigin,
  /** Host names alone. Their "/run" pages belong to the run host. */
  cdn: hostOf(ACTIVE_CDN_BASE_URL) ?? `cdn.${PRODUCT_DOMAIN}`,
  retiredCdn: `cdn.${RETIRED_DOMAIN}`,
  domain: PRODUCT_DOMAIN,
  retiredDomain: RETIRED_DOMAIN,
} as const;

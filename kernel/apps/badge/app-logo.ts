import { STARTER_APP_IDS } from '@/kernel/apps/starter/starter-app-ids';
import { platformHosts } from '@/kernel/env/platform-hosts';

/** Whether an app's logo is worth loading. On the platform's own hosts most logos are mere placeholders. */
export function isEffectiveAppLogoUri(uri: string | null | undefined): boolean {
  const address = uri?.trim() ?? '';
  const { retiredDomain, officialApps, legacyApps } = platformHosts;
  if (!address || address.includes(retiredDomain)) return false;
  const isOwn = [officialApps, legacyApps].some((origin) => address.includes(nameOf(origin)));
  const { LINEAGE_BOOK, SPOKEN_ALERTS } = STARTER_APP_IDS;
  return !isOwn || [LINEAGE_BOOK, SPOKEN_ALERTS].some((id) => address.includes(id));
}

function nameOf(origin: string): string {
  return origin.replace(/^https?:\/\//, '');
}

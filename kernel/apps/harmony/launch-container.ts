import { isAllowedHostUrl } from '@/kernel/apps/page/navigation-rule';
import { sanitizeExternalRunUrl } from '@/kernel/apps/page/run-page-url';
import { searchOf } from '@/kernel/apps/run-address';
import { getAppEnv } from '@/kernel/env/app-env';
import { haptic } from '@/kernel/platform/haptics';
import { openOutside } from '@/kernel/platform/open-outside';

/** The system answers this link with a web container of its own. */
const CONTAINER_LINK = 'orvanta://microapp';

/**
 * Opens an app's page in HarmonyOS's own web container, or in the system's browser. Resolves to whether the system
 * took it. Never fails.
 */
export async function launchHarmonyMicroApp(
  url: string,
  title: string,
  external = false,
): Promise<boolean> {
  const page = sanitizeExternalRunUrl(url);
  if (!page || !isAllowedHostUrl(page, getAppEnv().allowedRunHosts)) return false;
  haptic('light');
  if (external) return openOutside(page);
  const isOpen = await openOutside(CONTAINER_LINK + searchOf({ url: page, title }));
  if (isOpen) haptic('success');
  return isOpen;
}

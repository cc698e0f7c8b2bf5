import { isPageOf } from './page-app';
import { fetchAndCacheMicroAppHtml, getMicroAppMemoryCachedHtml } from './page-cache';

interface AppPage {
  appId?: string | null;
  cdnUrl?: string | null;
}

const START_DELAY_MS = 120;
const MOST_APPS = 6;
const TIMEOUT_MS = 6000;

/** For a list of apps: the first of them open at once. Begins when the list has been drawn. */
export function preloadMicroApps(apps: readonly AppPage[] | null | undefined, workers = 3): void {
  const queue = (apps ?? [])
    .flatMap(({ appId, cdnUrl }) => (appId && cdnUrl ? [{ appId, cdnUrl }] : []))
    // Pages whose owner can't be told from their address are left out: that is checked when they run.
    .filter(({ appId, cdnUrl }) => /^https?:\/\//.test(cdnUrl) && isPageOf(appId, cdnUrl))
    .slice(0, MOST_APPS);
  if (queue.length === 0) return;

  async function work(): Promise<void> {
    for (let app = queue.shift(); app; app = queue.shift()) {
      const { appId, cdnUrl } = app;
      if (getMicroAppMemoryCachedHtml(appId) === null) {
        await fetchAndCacheMicroAppHtml(appId, cdnUrl, TIMEOUT_MS);
      }
    }
  }
  setTimeout(() => {
    for (let worker = 0; worker < workers; worker++) void work();
  }, START_DELAY_MS);
}

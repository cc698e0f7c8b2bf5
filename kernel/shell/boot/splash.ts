import { hide } from 'expo-splash-screen';
import { getAppEnv } from '@/kernel/env/app-env';
import { buildCdnAssetUrl } from '@/kernel/env/asset-url';
import { inboxStore } from '@/kernel/inbox/inbox-store';
import { inboxReadMarks } from '@/kernel/inbox/read-marks';
import { applyKeptModules, bootModules } from '@/kernel/modules/module-boot';
import { firstBootPrefs } from '@/kernel/prefs/boot-prefs';
import { loadCustomAvatar } from '@/kernel/profile/avatar/custom-avatar';
import { profileStore } from '@/kernel/profile/live-profile';
import { runWhenIdle } from '@/kernel/signals/run-when-idle';
import { createOnce } from '@/kernel/signals/single-flight';
import { walletStore } from '@/kernel/wallet/wallet-store';
import { bootSession } from './session-boot';

const PREWARM_MS = 1500;
/** The device's log, where the start times of a release build can be read and compared too. */
const deviceLog = globalThis.console;
const SOME_ASSET = '/design/default/ac8ca884bea565f16af2fb5a.png';

/** Starts every read that the first screens profit from, and waits for none: the splash screen is never held. */
export function preventAutoHideSplash(): void {
  firstBootPrefs().catch(() => undefined);
  bootSession().catch(() => undefined);
  applyKeptModules().catch(() => undefined);
  readHeaderFigures();
  prewarm();
}

export function hideSplash(): void {
  const askedAt = Date.now();
  try {
    hide();
  } catch {
    // If this fails, the platform hides the splash screen by itself.
  }
  const tookMs = Date.now() - askedAt;
  bootSession().catch(() => undefined);
  runWhenIdle(() => {
    deviceLog.info(`[PERF_BOOT] splash hide requested in ${tookMs} ms`);
    void bootModules();
  });
}

/** Reads what the header shows as early as possible: what is known when it is first drawn needs no second drawing. */
function readHeaderFigures(): void {
  void walletStore.hydrateMembership();
  void profileStore.load();
  void loadCustomAvatar();
  void inboxStore.load();
  void inboxReadMarks.load();
}

/** For the platform's performance timeline, where a slow start shows. Not every platform keeps one. */
export const markPrefsRestored = createOnce(() => void performance.mark?.('prefs-restored'));

/** Opens the connections that the first real requests take. */
function prewarm(): void {
  const { apiBaseUrl, fallbackApiBaseUrl } = getAppEnv();
  for (const base of [apiBaseUrl, fallbackApiBaseUrl]) if (base) void touch(`${base}/healthz`);
  void touch(buildCdnAssetUrl(SOME_ASSET));
}

async function touch(url: string): Promise<void> {
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), PREWARM_MS);
  try {
    await fetch(url, { method: 'HEAD', keepalive: true, signal: abort.signal });
  } catch {
    // The request only opens the connection, so its failure doesn't matter.
  } finally {
    clearTimeout(timer);
  }
}

import { subscribeAccountChange } from '@/kernel/session/session-store';
import { subscribeForegroundReturn } from '@/kernel/signals/foreground';
import { subscribeOnlineReturn } from '@/kernel/signals/online';
import { createOnce } from '@/kernel/signals/single-flight';
import { applyModuleRemote } from './module-remote';
import { readKeptOverlay, readOverlay } from './overlay-cache';

const RELOAD_AFTER_AWAY_MS = 5 * 60 * 1000;

/** Shows the server's last answer before the network gives a new one. Call it as early as the app can. */
export const applyKeptModules = createOnce(async (): Promise<void> => {
  const kept = await readKeptOverlay();
  if (kept) applyModuleRemote(kept.remote, kept.extras);
});

/** Loads the configuration, and from then on whenever it may have changed. Resolves after the first load. */
export const bootModules = createOnce((): Promise<void> => {
  void applyKeptModules();
  subscribeAccountChange(() => void refresh(true));
  subscribeForegroundReturn((awayMs) => {
    if (awayMs >= RELOAD_AFTER_AWAY_MS) void refresh();
  });
  subscribeOnlineReturn(() => void refresh());
  return refresh();
});

async function refresh(force = false): Promise<void> {
  const overlay = await readOverlay(force);
  // Applied even if there is nothing to switch: some screens wait until there is an answer.
  applyModuleRemote(overlay?.remote ?? null, overlay?.extras ?? null);
}

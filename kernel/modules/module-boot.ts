import { subscribeAccountChange } from '@/kernel/session/session-store';
import { subscribeForegroundReturn } from '@/kernel/signals/foreground';
import { subscribeOnlineReturn } from '@/kernel/signals/online';
import { createOnce, createSingleFlight } from '@/kernel/signals/single-flight';
import { loadModuleOverlay, type ModuleOverlay } from './module-overlay';
import { applyModuleRemote } from './module-remote';
import { keepOverlay, readKeptOverlay } from './overlay-cache';

const RELOAD_AFTER_AWAY_MS = 5 * 60 * 1000;

let overlayApplied = false;

/** Shows the server's last answer before the network gives a new one. Call it as early as the app can. */
export const applyKeptModules = createOnce(async (): Promise<void> => {
  const kept = await readKeptOverlay();
  if (kept && !overlayApplied) apply(kept);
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

const refresh = createSingleFlight(async (): Promise<void> => {
  const overlay = await loadModuleOverlay();
  if (overlay.remote || overlay.extras) {
    apply(overlay);
    void keepOverlay(overlay);
  } else if (!overlayApplied) {
    // Nothing to switch, but the screens that wait for an answer have one.
    applyModuleRemote(null, null);
  }
});

function apply(overlay: ModuleOverlay): void {
  overlayApplied = true;
  applyModuleRemote(overlay.remote, overlay.extras);
}

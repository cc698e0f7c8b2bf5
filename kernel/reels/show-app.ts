import { planAutoTour, runScript } from '@/kernel/ghost/core';
import { ghostTelemetry } from '@/kernel/ghost/ghost-telemetry';
import type { GhostRunOptions } from '@/kernel/ghost/run/run-options';
import { createAppGhostDriver } from '@/kernel/ghost/wire/web-view-wire';
import type { PageViewHandle } from '@/kernel/ui/page-view/page-view-types';

/** A page may be busy with its first drawing. */
const PATIENCE = { timeoutMs: 5000, handshakeMs: 4000 };

/** The way by which the pointer works one page. */
export function createReelWire() {
  const page: { current: PageViewHandle | null } = { current: null };
  const { driver, handleMessage, receiverScript } = createAppGhostDriver(page, PATIENCE);
  return {
    driver,
    receiverScript,
    hear: (data: string) => handleMessage({ nativeEvent: { data } }),
    attach(handle: PageViewHandle | null) {
      page.current = handle;
    },
  };
}

interface Show extends Pick<GhostRunOptions, 'overlay' | 'locale' | 'reducedMotion'> {
  appId: string;
  /** What is typed. */
  sample: string;
  signal: AbortSignal;
}

/** One round of whatever the page can do. False when there is nothing more to see. */
export async function showApp(
  { driver }: ReturnType<typeof createReelWire>,
  { appId, sample, signal, ...view }: Show,
): Promise<boolean> {
  // A greeting ends what an earlier one has begun, such as a text that is still being typed.
  signal.addEventListener('abort', () => void driver.hello('demo'));
  const ready = await driver.hello('demo');
  const tour = ready && planAutoTour({ appId, slots: ready.slots ?? [], sample });
  if (!tour || signal.aborted) return false;
  const run = runScript(tour, {
    ...view,
    driver,
    signal,
    telemetry: ghostTelemetry,
    // The page has no way to start over: who shows it mounts it anew.
    maxLoops: 1,
  });
  const { ok } = await run.done;
  return ok;
}

import { SCREENS } from '@/kernel/shell/screens';
import { runWhenIdle } from '@/kernel/signals/run-when-idle';
import { deleteOldChromeIntent } from '@/kernel/surfaces/chrome/chrome-intent';
import { loadAhead } from '@/kernel/surfaces/screens/load-ahead';

const LATEST_MS = 1000;

type LateStep = () => unknown;

/**
 * What must run soon after the start though no first screen needs it. A step gets its code by `import()`, so that it
 * is not loaded before the first frame.
 */
const LATE_STEPS: readonly LateStep[] = [
  deleteOldChromeIntent,
  () => import('@/kernel/apps/open-app'),
  () => loadAhead(LIKELY_SCREENS),
  async () => {
    const system = await import('@/kernel/system');
    await system.initLedger();
    system.initNotificationHandlers();
  },
];

/** The tabs, and what is opened from them. */
const LIKELY_SCREENS = [
  SCREENS.today,
  SCREENS.explore,
  SCREENS.create,
  SCREENS.profile,
  SCREENS.wonder,
  SCREENS.market,
  SCREENS.assistant,
  SCREENS.venture,
  SCREENS.run,
  SCREENS.conversation,
];

/** Returns the cancel of what has not begun yet. */
export function scheduleLateBoot(steps = LATE_STEPS): () => void {
  return runWhenIdle(() => {
    for (const step of steps) void runAlone(step);
  }, LATEST_MS);
}

async function runAlone(step: LateStep): Promise<void> {
  try {
    await step();
  } catch {
    // The others go on; what failed here is asked for again when a screen needs it.
  }
}

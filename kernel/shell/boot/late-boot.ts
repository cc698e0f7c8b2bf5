import { LINK_CODE } from '@/kernel/shell/links/late-links';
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
  LINK_CODE.load,
  () => import('@/kernel/apps/open-app'),
  () => loadAhead(LIKELY_SCREENS),
  async () => (await import('@/kernel/assistant/host/im-host')).getImHost(),
  async () => (await import('@/kernel/creation/publish/keep-promises')).keepPublishPromises(),
  async () => (await import('@/kernel/payments/store/open-store')).openStore(),
  async () => (await import('@/kernel/payments/landing/land-open-payments')).followOpenPayments(),
  async () => {
    const system = await import('@/kernel/system');
    await system.initLedger();
    system.initNotificationHandlers();
  },
  async () => {
    const { getSectionRecommendations } = await import(
      '@/kernel/bff/recommendations/recommendations'
    );
    await Promise.all(LIKELY_SECTIONS.map((section) => getSectionRecommendations(section)));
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

/** What the tabs show first. Asked for at one moment, they are one request. */
const LIKELY_SECTIONS = ['home_apps', 'wonder_board', 'assistant_agents', 'wonder_featured'];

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

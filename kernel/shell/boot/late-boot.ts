import { LINK_CODE } from '@/kernel/shell/links/late-links';
import { SCREENS } from '@/kernel/shell/screens';
import { runLate } from '@/kernel/signals/late-work';
import { deleteOldChromeIntent } from '@/kernel/surfaces/chrome/chrome-intent';
import { loadAhead } from '@/kernel/surfaces/screens/load-ahead';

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

/** Returns a function that cancels the steps not yet begun. A step may fail: a screen asks again for what it needs. */
export function scheduleLateBoot(): () => void {
  return runLate([
    deleteOldChromeIntent,
    LINK_CODE.load,
    () => import('@/kernel/apps/open-app'),
    async () => {
      const { LATE_STEPS } = await import('./late-steps');
      runLate([...LATE_STEPS, () => loadAhead(LIKELY_SCREENS)]);
    },
  ]);
}

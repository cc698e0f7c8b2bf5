import { runAddress } from '@/kernel/apps/run-address';
import { setRunOrigin } from '@/kernel/apps/run-origin';
import { shortenText } from '@/kernel/i18n/cut-text';
import { pushScreen } from '@/kernel/nav/go-screen';
import type { CreateJob } from './create-job';
import { runIdOf } from './run-id';

/** A wish may be pages long, and stands in the address and above the app. */
const LONGEST_TITLE = 40;

/** Shows an app in the making, and then the app. `origin` is where closing it leads back to. */
export function openForgingRun(
  { id, appId }: Pick<CreateJob, 'id' | 'appId'>,
  title: string,
  origin: string,
): void {
  setRunOrigin(origin);
  const query = { title: shortenText(title, LONGEST_TITLE), forging: '1' };
  pushScreen(runAddress(runIdOf(appId || id), query));
}

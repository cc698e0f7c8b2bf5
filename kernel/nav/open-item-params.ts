import { clearScreenParam } from './go-screen';

const ITEM_PARAMS = ['content', 'app', 'job', 'q', 'ask', 'asktab'];

/** Takes every open item out of the address, so that the screen comes up without one. */
export function clearOpenItemParams(): void {
  for (const name of ITEM_PARAMS) clearScreenParam(name);
}

import { parseJson } from '@/kernel/net/parse-json';
import { isRecord } from '@/kernel/net/values';
import { createOnce } from '@/kernel/signals/single-flight';
import { getKv, setKv } from '@/kernel/storage/kv-store';
import { BUILT_IN_SURFACE, type HomeSurface, parseHomeSurface } from './home-surface';

/** It is the same for all accounts. */
const SNAPSHOT = 'orvanta:home_surface:v1';

let surface = BUILT_IN_SURFACE;

/** The last that is known, at once. */
export function getCachedHomeSurface(): HomeSurface {
  void restoreHomeSurface();
  return surface;
}

export function keepHomeSurface(next: HomeSurface): void {
  surface = next;
  void setKv(SNAPSHOT, JSON.stringify(next));
}

/** Brings back what the last run of the app left. */
export const restoreHomeSurface = createOnce(async (): Promise<void> => {
  const stored = parseJson(await getKv(SNAPSHOT));
  const kept = isRecord(stored) ? parseHomeSurface({ ...stored, engine: stored }) : null;
  // What the server has sent meanwhile is newer.
  if (kept && kept.quickRail.length > 0 && surface === BUILT_IN_SURFACE) surface = kept;
});

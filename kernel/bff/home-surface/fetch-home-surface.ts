import { ask } from '@/kernel/net/ask';
import { createSingleFlight } from '@/kernel/signals/single-flight';
import { type HomeSurface, parseHomeSurface } from './home-surface';
import { getCachedHomeSurface, keepHomeSurface, restoreHomeSurface } from './surface-cache';

export const HOME_SURFACE_PATH = '/api/v1/mobile/home/surface';

/** Never fails: without a better answer it is the one that was there before. */
export const fetchHomeSurface = createSingleFlight(async (): Promise<HomeSurface> => {
  const answer = await ask(HOME_SURFACE_PATH, parseHomeSurface);
  if (answer.ok) keepHomeSurface(answer.value);
  await restoreHomeSurface();
  return getCachedHomeSurface();
});

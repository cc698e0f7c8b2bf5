import { ask } from '@/kernel/net/ask';
import { isRecord } from '@/kernel/net/values';
import { createSharedList } from '@/kernel/session/shared-list';
import { BUILT_IN_SURFACE, type HomeSurface, parseHomeSurface } from './home-surface';

export const HOME_SURFACE_PATH = '/api/v1/mobile/home/surface';

const SURFACE = '';

/** There is only one home surface, so this list has one entry. */
const surfaces = createSharedList<HomeSurface>({
  key: 'orvanta:home_surface:v1',
  freshMs: 0,
  read: () => ask(HOME_SURFACE_PATH, (body) => asRows(parseHomeSurface(body))),
  parse(stored) {
    const [kept] = Array.isArray(stored) ? stored : [];
    return isRecord(kept) ? asRows(parseHomeSurface({ ...kept, engine: kept })) : null;
  },
});

/** The last that is known, at once. */
export function getCachedHomeSurface(): HomeSurface {
  return surfaces.get(SURFACE)?.[0] ?? BUILT_IN_SURFACE;
}

/** The same, once it is known what the last run of the app has left. */
export async function restoreHomeSurface(): Promise<HomeSurface> {
  await surfaces.restore(SURFACE);
  return getCachedHomeSurface();
}

/** Never fails: if no valid answer comes, the last known one is returned. */
export async function fetchHomeSurface(): Promise<HomeSurface> {
  await surfaces.load(SURFACE);
  return getCachedHomeSurface();
}

/** Takes one that another answer has brought along. */
export function keepHomeSurface(surface: HomeSurface): void {
  surfaces.put(SURFACE, [surface]);
}

function asRows(surface: HomeSurface | null): HomeSurface[] | null {
  return surface && [surface];
}

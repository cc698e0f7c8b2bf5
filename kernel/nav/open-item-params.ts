import { usePathname, useRootNavigationState, useSegments } from 'expo-router';
import { IS_HARMONY } from '@/kernel/platform/flags';
import { clearScreenParam } from './go-screen';
import type { RouteParams } from './route-hooks';
import { useHarmonyPathname } from './route-hooks';
import { withQuery } from './route-param';

const ITEM_PARAMS = ['content', 'app', 'job', 'q', 'ask', 'asktab'];

/** Takes every open item out of the address, so that the screen comes up without one. */
export function clearOpenItemParams(): void {
  for (const name of ITEM_PARAMS) clearScreenParam(name);
}

/**
 * The address of the screen in front without the items that are open on it, so that it can be opened anew. For callers
 * outside of the screens. On HarmonyOS the path is enough: its router keeps the other parameters.
 */
export const useAddressWithoutItems: () => string = IS_HARMONY
  ? useHarmonyPathname
  : useRoutedAddressWithoutItems;

function useRoutedAddressWithoutItems(): string {
  const pathname = usePathname();
  const params = paramsInFront(useRootNavigationState());
  // The parameters that the path itself names, as in "run/[appId]", are among the others.
  const inPath: readonly string[] = useSegments();
  const others = Object.entries(params).filter(
    ([name]) => !ITEM_PARAMS.includes(name) && !inPath.includes(`[${name}]`),
  );
  return withQuery(pathname, Object.fromEntries(others));
}

interface Routes {
  index?: number;
  routes: readonly { params?: object; state?: Routes }[];
}

/** By hand, since the router's own hook for this decodes once more what is decoded already. */
function paramsInFront({ index = 0, routes }: Routes): RouteParams {
  const route = routes[index];
  return route?.state ? paramsInFront(route.state) : ((route?.params ?? {}) as RouteParams);
}

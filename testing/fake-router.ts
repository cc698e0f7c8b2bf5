import { useSyncExternalStore } from 'react';
import { harmonyRouter } from '@/kernel/nav/harmony-router';
import { withQuery } from '@/kernel/nav/route-param';

// In place of `expo-router`, which takes a second to load: the app's own router in memory. Tests of the routes
// themselves take the real one, with `jest.unmock('expo-router')`.

export const router = harmonyRouter;
export const useIsFocused = () => true;
export const usePathname = () => useRouteState().currentPath;
export const useRoute = () => ({ params: useRouteState().params });
export const useRootNavigationState = () => ({ routes: [useRoute()] });
export const useSegments = () => [];
export const useNavigation = () => harmonyRouter;

/** Where the app is now, as its address shows it. */
export function currentAddress(): string {
  const { currentPath, params } = harmonyRouter.getState();
  return withQuery(currentPath, params);
}

function useRouteState() {
  return useSyncExternalStore(harmonyRouter.subscribe, harmonyRouter.getState);
}

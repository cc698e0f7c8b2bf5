import { useIsFocused } from 'expo-router';
import { useEffect } from 'react';
import { replaceScreen } from '@/kernel/nav/go-screen';
import { useAppPathname, useAppSearchParams } from '@/kernel/nav/route-hooks';
import { firstParam } from '@/kernel/nav/route-param';
import { IS_HARMONY } from '@/kernel/platform/flags';
import { whenSessionSettled } from '@/kernel/session/session-settle';
import { anyTargetForPath, isScreenTargetPath } from './link-targets';

// The platform never changes while the app runs. Its router in memory has only the screen in front.
const useIsInFront: () => boolean = IS_HARMONY ? () => true : useIsFocused;

/** Follows an address without a screen where it names something all the same. True while it does. */
export function useSurfacePathLanding(): boolean {
  const location = useOwnLocation();
  const isInFront = useIsInFront();

  useEffect(() => {
    // Where another link has come over it, it lands when the user comes back.
    const run = isInFront ? anyTargetForPath(location) : null;
    if (!run) return;
    // Not before the stage has heard of this route: it would take the next change for one nobody announced, and
    // close what opens here.
    const timer = setTimeout(() => land(location, run), 0);
    return () => clearTimeout(timer);
  }, [location, isInFront]);

  return isInFront && anyTargetForPath(location) !== null;
}

function land(location: string, run: () => void): void {
  if (isScreenTargetPath(location)) {
    whenSessionSettled(() => {
      // In its place: the way back would only lead to the same address again.
      replaceScreen('/');
      run();
    });
  } else {
    replaceScreen('/');
    whenSessionSettled(() => setTimeout(run, 0));
  }
}

function useOwnLocation(): string {
  const pathname = useAppPathname();
  const { 'not-found': pieces, ...params } = useAppSearchParams();
  // The pathname is that of the screen in front, and this one may lie behind it.
  const path = pieces === undefined ? pathname : `/${[pieces].flat().join('/')}`;
  const query = new URLSearchParams();
  for (const [name, value] of Object.entries(params)) {
    const text = firstParam(value);
    if (typeof text === 'string') query.set(name, text);
  }
  const search = query.toString();
  return search ? `${path}?${search}` : path;
}

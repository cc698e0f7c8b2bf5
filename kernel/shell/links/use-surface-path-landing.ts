import { useEffect } from 'react';
import { replaceScreen } from '@/kernel/nav/go-screen';
import { useAppPathname, useAppSearchParams } from '@/kernel/nav/route-hooks';
import { withQuery } from '@/kernel/nav/route-param';
import { whenSessionSettled } from '@/kernel/session/session-settle';
import { anyTargetForPath, isScreenTargetPath } from '@/kernel/surfaces/links/link-targets';

/** Follows an address that has no screen but names something the app can open. True while it does. */
export function useSurfacePathLanding(): boolean {
  const location = useOwnLocation();

  useEffect(() => {
    const run = anyTargetForPath(location);
    if (!run) return;
    // Not at once: an effect that runs twice must land once.
    const timer = setTimeout(() => land(location, run), 0);
    return () => clearTimeout(timer);
  }, [location]);

  return anyTargetForPath(location) !== null;
}

function land(location: string, run: () => void): void {
  if (isScreenTargetPath(location)) {
    whenSessionSettled(() => {
      // Replaces the address: a step back would only lead to it again.
      replaceScreen('/');
      run();
    });
  } else {
    replaceScreen('/');
    whenSessionSettled(run);
  }
}

function useOwnLocation(): string {
  const pathname = useAppPathname();
  const { 'not-found': pieces, ...params } = useAppSearchParams();
  // The pathname is that of the screen in front, and this one may lie behind it.
  const path = pieces === undefined ? pathname : `/${[pieces].flat().join('/')}`;
  return withQuery(path, params);
}

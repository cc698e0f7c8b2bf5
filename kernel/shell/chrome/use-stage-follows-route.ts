import { useEffect, useRef } from 'react';
import { setRunOrigin } from '@/kernel/apps/run-origin';
import { useAppPathname } from '@/kernel/nav/route-hooks';
import { setArcMenuOpen } from '@/kernel/shell/tabs/arc/arc-menu-store';
import { clearStageOnRouteChange } from '@/kernel/stage/stage';

/** No surface stays over a screen that it was not opened for. Answers with the path. */
export function useStageFollowsRoute(): string {
  const path = useAppPathname();
  const seen = useRef(path);

  useEffect(() => {
    setRunOrigin(path);
    // The first path is no change: a surface that opened before this effect stays.
    if (seen.current === path) return;
    seen.current = path;
    setArcMenuOpen(false);
    clearStageOnRouteChange(path);
  }, [path]);

  return path;
}

import { useEffect, useRef } from 'react';
import { useAppPathname } from '@/kernel/nav/route-hooks';
import { setRunOrigin } from '@/kernel/run/run-origin';
import { setArcMenuOpen } from '@/kernel/shell/tabs/arc/arc-menu-store';
import { clearStageOnRouteChange } from '@/kernel/stage/stage';

/** No surface stays over a screen that it was not opened for. Answers with the path. */
export function useStageFollowsRoute(): string {
  const path = useAppPathname();
  const seen = useRef(path);

  useEffect(() => {
    setArcMenuOpen(false);
    setRunOrigin(path);
    if (seen.current === path) return;
    seen.current = path;
    clearStageOnRouteChange();
  }, [path]);

  return path;
}

import { useEffect, useState } from 'react';
import { navigateScreen } from '@/kernel/nav/go-screen';
import { useAddressWithoutItems } from '@/kernel/nav/open-item-params';
import { useAppPathname } from '@/kernel/nav/route-hooks';

/**
 * The ways out of an error. The router forgets its screens together with the tree that failed, so each way names its
 * address, without the item that may have been what failed.
 */
export function useWayOn(redraw: () => void) {
  const pathname = useAppPathname();
  const [failedAt] = useState(useAddressWithoutItems());
  const [target, setTarget] = useState<string | null>(null);

  // The address changes a moment after the call; drawn before that, the failed screen would only fail again.
  useEffect(() => {
    if (target?.split('?')[0] !== pathname) return;
    setTarget(null);
    redraw();
  }, [target, pathname, redraw]);

  function go(path: string): void {
    navigateScreen(path);
    setTarget(path);
  }

  return { goHome: () => go('/'), goAgain: () => go(failedAt) };
}

import { useEffect, useState } from 'react';
import { currentArcMenu, subscribeArcMenu } from '@/kernel/shell/tabs/arc/arc-menu-store';
import { runWhenIdle } from '@/kernel/signals/run-when-idle';
import { currentChromeSheet, subscribeChromeSheet } from '@/kernel/surfaces/chrome/chrome-sheets';
import { currentOverlay, subscribeOverlay } from '@/kernel/surfaces/overlay/overlay-store';
import { lazyScreen } from '@/kernel/surfaces/screens/lazy-screen';

const LazyChrome = lazyScreen(() => import('./kernel-chrome').then((file) => file.KernelChrome), {
  hold: 'none',
});

/** Leaves the start to the first screen: the chrome comes when the app is idle, or at once with the first surface. */
export function LateKernelChrome() {
  const [awake, setAwake] = useState(false);

  useEffect(() => {
    if (awake) return;
    const wake = () => setAwake(true);
    const wakeIfAsked = () => {
      if (currentOverlay() || currentChromeSheet() || currentArcMenu().open) wake();
    };
    const ends = [subscribeOverlay, subscribeChromeSheet, subscribeArcMenu].map((subscribe) =>
      subscribe(wakeIfAsked),
    );
    ends.push(runWhenIdle(wake));
    wakeIfAsked();
    return () => {
      for (const end of ends) end();
    };
  }, [awake]);

  return awake ? <LazyChrome /> : null;
}

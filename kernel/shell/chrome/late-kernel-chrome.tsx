import { useEffect, useState } from 'react';
import { lazyScreen } from '@/kernel/shell/boot/lazy-screen';
import { currentOverlay, subscribeOverlay } from '@/kernel/shell/overlay/overlay-store';
import { runWhenIdle } from '@/kernel/signals/run-when-idle';
import { currentChromeSheet, subscribeChromeSheet } from './chrome-sheets';

const LazyChrome = lazyScreen(() => import('./kernel-chrome').then((file) => file.KernelChrome), {
  hold: 'none',
});

/** Leaves the start to the first screen: the chrome comes when the app is idle, or at once with the first surface. */
export function LateKernelChrome() {
  const [awake, setAwake] = useState(false);

  useEffect(() => {
    if (awake) return;
    const wake = () => setAwake(true);
    const wakeFor = (surface: string | null) => {
      if (surface !== null) wake();
    };
    const ends = [subscribeOverlay(wakeFor), subscribeChromeSheet(wakeFor), runWhenIdle(wake)];
    wakeFor(currentOverlay() ?? currentChromeSheet());
    return () => {
      for (const end of ends) end();
    };
  }, [awake]);

  return awake ? <LazyChrome /> : null;
}

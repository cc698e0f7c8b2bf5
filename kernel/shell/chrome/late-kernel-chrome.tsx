import { useEffect, useEffectEvent, useState } from 'react';
import { jobInFront } from '@/kernel/creation/job-sheet/job-in-front';
import { currentArcMenu, subscribeArcMenu } from '@/kernel/shell/tabs/arc/arc-menu-store';
import { runWhenIdle } from '@/kernel/signals/run-when-idle';
import { currentChromeSheet, subscribeChromeSheet } from '@/kernel/surfaces/chrome/chrome-sheets';
import { currentOverlay, subscribeOverlay } from '@/kernel/surfaces/overlay/overlay-store';
import { createLateCode, useLateCode } from '@/kernel/surfaces/screens/late-code';
import { getVoiceState, subscribeVoiceSheet } from '@/kernel/voice/voice-state';
import { closeMissedSurface } from './late-surface';

const CHROME = createLateCode(async () => (await import('./kernel-chrome')).KernelChrome);

const SURFACES = [
  subscribeOverlay,
  subscribeChromeSheet,
  subscribeArcMenu,
  subscribeVoiceSheet,
  jobInFront.subscribe,
];

/**
 * Leaves the start to the first screen: the chrome comes when the app is idle, or at once with the first surface. The
 * screens go on without it when it can't be fetched.
 */
export function LateKernelChrome() {
  const [wanted, setWanted] = useState(surfaceIsOpen);
  const { value: Chrome, misses } = useLateCode(CHROME, wanted);

  useEffect(() => runWhenIdle(() => setWanted(true)), []);
  useEffect(() => {
    if (wanted) return;
    const wakeIfAsked = () => {
      if (surfaceIsOpen()) setWanted(true);
    };
    wakeIfAsked();
    const ends = SURFACES.map((subscribe) => subscribe(wakeIfAsked));
    return () => {
      for (const end of ends) end();
    };
  }, [wanted]);

  const giveUp = useEffectEvent(() => {
    if (surfaceIsOpen()) closeMissedSurface();
    // The next surface that opens starts another try.
    setWanted(false);
  });
  useEffect(() => {
    if (misses > 0) giveUp();
  }, [misses]);

  return Chrome && <Chrome />;
}

function surfaceIsOpen(): boolean {
  const isOpen =
    currentOverlay() || currentChromeSheet() || currentArcMenu().open || jobInFront.get();
  return Boolean(isOpen) || getVoiceState().isOpen;
}

/*
 * Tracks whether a wallet value is missing and lets a view ask for it again. When the value turns
 * missing, an unforced read starts by itself; `recheck` starts a forced one and marks that the
 * user asked. Both end in `reread`, which tells of a value that is still missing only after such a
 * request.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { BENEFITS_TEXTS } from '@/kernel/i18n/english/benefits';
import { useTexts } from '@/kernel/i18n/use-texts';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { useWalletBalance } from './use-wallet-balance';
import { walletStore } from './wallet-store';

export interface RecheckState {
  missing: boolean;
  /** The value is missing, and no read that could bring it is under way. */
  unreached: boolean;
  reading: boolean;
  recheck(): void;
}

export function useTierRecheck(): RecheckState {
  const { tierRetryUnreached } = useTexts(BENEFITS_TEXTS);
  return useRecheck({
    missing: useWalletBalance().membershipSource === 'ready',
    read: walletStore.hydrateMembership,
    isStillMissing: () => walletStore.getState().membershipSource === 'ready',
    tellStillMissing: () => showToast(tierRetryUnreached),
  });
}

export function useComputeRecheck(): RecheckState {
  const { shell } = useTexts();
  return useRecheck({
    missing: useWalletBalance().formattedBalance === null,
    read: walletStore.hydrateCompute,
    isStillMissing: () => walletStore.getState().computeBalance === null,
    tellStillMissing: () => showToast(shell.computeRetryUnreached, { type: 'error' }),
  });
}

interface Recheck {
  missing: boolean;
  /**
   * Must end without rejecting: nothing catches it here, and `reading` would stay true.
   */
  read(force: boolean): Promise<void>;
  isStillMissing(): boolean;
  tellStillMissing(): void;
}

function useRecheck({ missing, read, isStillMissing, tellStillMissing }: Recheck): RecheckState {
  const [reading, setReading] = useState(false);
  // Keeps `unreached` false until a first read has ended.
  const [attempted, setAttempted] = useState(false);
  const asked = useRef(false);
  const mounted = useRef(false);

  async function reread(force: boolean) {
    setReading(true);
    await read(force);
    if (!mounted.current) return;
    setReading(false);
    setAttempted(true);
    tellIfAsked();
  }
  // The text of the language that is shown by then.
  const tellIfAsked = useEffectEvent(() => {
    // Asks the store, since the `missing` of the last render may be older than the read.
    const tells = asked.current && isStillMissing();
    // Cleared even when nothing is told, so a later read that starts by itself stays silent.
    asked.current = false;
    if (tells) tellStillMissing();
  });
  const readMissing = useEffectEvent(() => void reread(false));

  useEffect(() => {
    // Set here and not only at the start: Strict Mode runs the cleanup and then the effect again.
    mounted.current = true;
    return () => {
      mounted.current = false;
    };
  }, []);
  useEffect(() => {
    if (missing) readMissing();
    else setAttempted(false);
  }, [missing]);

  return {
    missing,
    reading,
    unreached: missing && attempted && !reading,
    recheck() {
      asked.current = true;
      void reread(true);
    },
  };
}

import { useEffect, useState } from 'react';
import {
  subscribeOverlayArrival,
  takeAssistantSeed,
  takeAssistantSend,
} from '@/kernel/surfaces/overlay/overlay-store';

const NOTHING = { seed: '', seedNonce: 0, autoSend: false };

/** What the assistant was opened with, and what comes while it is open. */
export function useHandedText(visible: boolean): typeof NOTHING {
  const [handed, setHanded] = useState(NOTHING);

  useEffect(() => {
    if (!visible) {
      setHanded(NOTHING);
      return;
    }
    const take = () => {
      const seed = takeAssistantSeed();
      const autoSend = takeAssistantSend();
      // Opened again without a text, the assistant keeps what stands in the composer.
      if (seed) setHanded(({ seedNonce }) => ({ seed, seedNonce: seedNonce + 1, autoSend }));
    };
    take();
    return subscribeOverlayArrival((kind) => {
      if (kind === 'assistant') take();
    });
  }, [visible]);

  return handed;
}

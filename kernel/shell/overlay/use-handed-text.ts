import { useEffect, useState } from 'react';
import {
  subscribeOverlayArrival,
  takeAssistantSeed,
  takeAssistantSend,
} from '@/kernel/surfaces/overlay/overlay-store';

const NOTHING = { seed: '', autoSend: false };

/** What the assistant was opened with, and what comes while it is open. */
export function useHandedText(visible: boolean): typeof NOTHING {
  const [handed, setHanded] = useState(NOTHING);

  useEffect(() => {
    if (!visible) {
      setHanded(NOTHING);
      return;
    }
    const take = () => {
      const next = { seed: takeAssistantSeed(), autoSend: takeAssistantSend() };
      // Opened again without a text, it keeps what stands in the composer.
      if (next.seed) setHanded(next);
    };
    take();
    return subscribeOverlayArrival((kind) => {
      if (kind === 'assistant') take();
    });
  }, [visible]);

  return handed;
}

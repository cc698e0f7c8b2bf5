import { useEffect, useState } from 'react';
import { SURFACE_EXIT_FALLBACK_MS } from '@/kernel/stage/stage';
import { type ChromeSheetKind, isCheckoutKind } from '@/kernel/surfaces/chrome/chrome-kinds';

type SheetFrame = 'drawer' | 'checkout';

interface SheetFrames {
  /** The one frame that may show. */
  visible: SheetFrame | null;
  exited: (frame: SheetFrame) => void;
}

/** The frame that goes plays its exit before the other comes. */
export function useSheetFrames(shown: ChromeSheetKind | null): SheetFrames {
  const wanted = shown && (isCheckoutKind(shown) ? 'checkout' : 'drawer');
  const [staged, setStaged] = useState<SheetFrame | null>(wanted);

  useEffect(() => {
    if (staged === wanted) return;
    if (staged === null) {
      setStaged(wanted);
      return;
    }
    // A frame that never tells the end of its exit must not keep the other away.
    const timer = setTimeout(() => setStaged(null), SURFACE_EXIT_FALLBACK_MS);
    return () => clearTimeout(timer);
  }, [staged, wanted]);

  return {
    visible: staged === wanted ? wanted : null,
    exited: (frame) => setStaged((current) => (current === frame ? null : current)),
  };
}

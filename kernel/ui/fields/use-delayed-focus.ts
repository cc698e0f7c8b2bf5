import { useEffect, useEffectEvent } from 'react';
import { inputFocuses } from '@/kernel/keyboard/keyboard';
import { useStageDepth } from '@/kernel/stage/stage-depth';

/**
 * Focuses once each time the wish arises, a moment later: the platform's own autofocus would raise the keyboard
 * while the surface around the input still moves in.
 */
export function useDelayedFocus(wanted: boolean, delayMs: number, focus: () => void): void {
  const depth = useStageDepth();
  const focusNow = useEffectEvent(focus);
  useEffect(() => {
    if (!wanted) return;
    const before = inputFocuses(depth);
    const timer = setTimeout(() => {
      // Whoever has tapped another field of this window by now writes there.
      if (inputFocuses(depth) === before) focusNow();
    }, delayMs);
    return () => clearTimeout(timer);
  }, [wanted, delayMs, depth]);
}

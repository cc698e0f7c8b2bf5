/*
 * Lets screens claim the left and right arrow keys. The claims gather in one desk, and a single
 * handler in the router's "screen" tier passes keys to it. That handler exists only while the desk
 * holds a claim.
 */
import { useEffect, useEffectEvent } from 'react';
import { overlayLayerCount } from '@/kernel/stage/overlay-layers';
import { createKeyDesk, type KeyClaim } from './key-claims';
import { addKeyHandler, type KeyShot } from './key-router';
import { isKeyEatingTarget } from './key-targets';

const desk = createKeyDesk();
let removeHandler: (() => void) | null = null;

export function claimScreenKeys(claim: KeyClaim): () => void {
  const remove = desk.add(claim);
  removeHandler ??= addKeyHandler('screen', handleKey);
  return () => {
    remove();
    // Other claims still need the handler. Setting it to null after the last one lets the next
    // claim register it anew.
    if (!desk.isEmpty()) return;
    removeHandler?.();
    removeHandler = null;
  };
}

/** Claims the arrow keys for a screen while nothing lies over it. */
export function useScreenKeyClaim(claim: KeyClaim, active = true): void {
  // Runs the newest claim, so a new closure on a render does not register again.
  const run = useEffectEvent(claim);
  useEffect(() => {
    if (active) return claimScreenKeys((key) => run(key));
  }, [active]);
}

function handleKey({ key, target }: KeyShot): boolean {
  if (key !== 'ArrowLeft' && key !== 'ArrowRight') return false;
  if (isKeyEatingTarget(target) || overlayLayerCount() > 0) return false;
  return desk.run(key);
}

import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { listenToBackKey } from '@/kernel/platform/back-key';
import { IS_HARMONY } from '@/kernel/platform/flags';
import { backScreen, canGoBackScreen } from './go-screen';
import { tabRouteForPath } from './tab-table';

/** In the order in which the back key asks them. */
const TIERS = ['layer', 'screen', 'shell'] as const;
type BackTier = (typeof TIERS)[number];

interface BackClaim {
  tier: BackTier;
  /** Answers whether it took the key. */
  handle: () => boolean;
}

/** The newest first. */
let claims: BackClaim[] = [];
let stopListening: (() => void) | null = null;

// The choice between two hooks is safe, since the platform never changes while the app runs. The router for HarmonyOS
// mounts only the screen in front.
export const useIsInFront: () => boolean = IS_HARMONY ? () => true : useIsFocused;

export function claimHardwareBack(tier: BackTier, handle: () => boolean): () => void {
  const claim = { tier, handle };
  claims = [claim, ...claims];
  stopListening ??= listenToBackKey(triggerHardwareBackClaims);
  return () => {
    claims = claims.filter((known) => known !== claim);
    if (claims.length > 0) return;
    stopListening?.();
    stopListening = null;
  };
}

/** Where no claim takes the key, it stays with the router. */
export function triggerHardwareBackClaims(): boolean {
  const asked = claims;
  return TIERS.some((tier) => asked.some((claim) => claim.tier === tier && claim.handle()));
}

export function useHardwareBack(active: boolean, tier: BackTier, handler: () => boolean): void {
  const handle = useEffectEvent(handler);
  useEffect(() => {
    if (active) return claimHardwareBack(tier, () => handle());
  }, [active, tier]);
}

/** Leads out of a screen that a link opened, where the back key would leave the app. */
export function useScreenBackFallback(fallback: string): void {
  // Only in front: a tab stays mounted behind the others, and would take the back key that should leave the app there.
  useHardwareBack(useIsInFront(), 'screen', () => backWithoutHistory(fallback));
}

export function useShellBackFallback(path: string): void {
  useHardwareBack(tabRouteForPath(path) === null, 'shell', () => backWithoutHistory('/'));
}

function backWithoutHistory(fallback: string): boolean {
  if (canGoBackScreen()) return false;
  backScreen(fallback);
  return true;
}

import type { PurchaseSurface } from '@/kernel/platform/store-surface';

type StoreChannel = 'google' | 'apple' | 'stripe';

/** The names that the server offers. */
const CHANNELS = new Map<string, StoreChannel>([
  ['apple', 'apple'],
  ['apple_iap', 'apple'],
  ['google', 'google'],
  ['google_play', 'google'],
  ['stripe', 'stripe'],
  // The gateway keeps the orders of both web cashiers under one name.
  ['antom', 'stripe'],
]);

export function normalizeStoreChannel(name: string): StoreChannel | null {
  return CHANNELS.get(name.trim().toLowerCase()) ?? null;
}

/** The channel of a purchase there: the surface's own, unless the server offers only others. */
export function storeChannel(
  surface: PurchaseSurface = 'android_app',
  offered: readonly string[] = [],
): StoreChannel {
  if (surface === 'ios_app') return 'apple';
  const own = surface === 'android_app' ? 'google' : 'stripe';
  const channels = offered.map(normalizeStoreChannel).filter((channel) => channel !== null);
  return channels.includes(own) ? own : (channels[0] ?? own);
}

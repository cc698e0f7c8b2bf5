/** Where a purchase is made. */
export type PurchaseSurface = 'android_app' | 'ios_app' | 'web';

/**
 * The one build that is sold is Android's. A browser shows the same packs and plans, and finds no store there. Whatever
 * depends on the place asks here all the same, and follows when there is another build.
 */
export function storeSurface(): PurchaseSurface {
  return 'android_app';
}

/** Whether purchases there go through the phone's own store. */
export function isStoreIapSurface(surface: string = storeSurface()): boolean {
  return surface === 'android_app' || surface === 'ios_app';
}

/** Where a purchase is made. */
export type PurchaseSurface = 'android_app' | 'ios_app' | 'web';

export function storeSurface(): PurchaseSurface {
  return 'android_app';
}

/** Whether purchases there go through the phone's own store. */
export function isStoreIapSurface(surface: string = storeSurface()): boolean {
  return surface === 'android_app' || surface === 'ios_app';
}

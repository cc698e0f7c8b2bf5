/*
 * Answers whether Google Play can take a payment here, at once with a guess and later with a tried
 * result. Both answers share one cell, which starts as null and is filled by a connection attempt
 * or by the override. Readers take the cell first and fall back on the billing module and the
 * phone's brand only while it is null.
 */
import { useEffect, useState } from 'react';
import { deviceMakers } from '@/kernel/platform/device-brand';
import { createCell } from '@/kernel/signals/cell';
import { createSingleFlight } from '@/kernel/signals/single-flight';
import { useValue } from '@/kernel/signals/use-value';
import { billingModule } from './billing-module';

/** Brands on whose phones Google Play seldom works, at least where most of them are sold. */
const DOMESTIC_ANDROID_BRANDS =
  'huawei honor xiaomi redmi oppo vivo iqoo meizu oneplus realme blackshark zte nubia hisense lenovo'.split(
    ' ',
  );

export interface GooglePlayCapability {
  isAndroid: true;
  isDomesticBrand: boolean;
  googlePlayAvailable: boolean;
  checking: boolean;
}

/** Whether one can pay by Google Play; null until it was tried. Holds until the app ends. */
export const playAvailability = createCell<boolean | null>(null);

const probe = createSingleFlight(async () => {
  const found = await canConnect();
  playAvailability.set(found);
  return found;
});

export async function checkGooglePlayAvailable(): Promise<boolean> {
  // Since `??` passes over null alone, a tried `false` stands and is not tried again.
  return playAvailability.get() ?? probe();
}

/** The best guess, at once. */
export function getGooglePlayAvailableSync(): boolean {
  return playAvailability.get() ?? (billingModule() !== null && !isDomesticAndroidBrand());
}

export function setGooglePlayAvailableOverride(available: boolean): void {
  playAvailability.set(available);
}

export function isDomesticAndroidBrand(): boolean {
  return deviceMakers().some((maker) => DOMESTIC_ANDROID_BRANDS.includes(maker));
}

export function useGooglePlayCapability(): GooglePlayCapability {
  const tried = useValue(playAvailability);
  // Taken once at mounting, so the guess stays the same between renders until `tried` replaces it.
  const [guess] = useState(getGooglePlayAvailableSync);
  const [isDomesticBrand] = useState(isDomesticAndroidBrand);
  const [hasBilling] = useState(() => billingModule() !== null);
  useEffect(() => void checkGooglePlayAvailable(), []);
  return {
    isAndroid: true,
    isDomesticBrand,
    googlePlayAvailable: tried ?? guess,
    checking: tried === null && hasBilling,
  };
}

async function canConnect(): Promise<boolean> {
  try {
    // Without a billing module the chain yields undefined, which counts as false; a rejected
    // connection does too.
    return (await billingModule()?.initConnection()) ?? false;
  } catch {
    return false;
  }
}

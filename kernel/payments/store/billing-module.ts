import type { OptionalModules } from '@/kernel/platform/optional-module-types';
import { safeRequire } from '@/kernel/platform/optional-modules';

export type Billing = OptionalModules['expo-iap'];

/** Undefined until somebody has looked for it. */
let billing: Billing | null | undefined;

/** The phone's own store; null in a browser and in a build without it. */
export function billingModule(): Billing | null {
  if (billing === undefined) billing = safeRequire('expo-iap');
  return billing;
}

/** It has proved not to be there after all. */
export function dropBilling(): void {
  billing = null;
}

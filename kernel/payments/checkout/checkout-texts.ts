import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CHECKOUT_TEXTS } from '@/kernel/i18n/english/checkout';
import { AUTH_REQUIRED } from '@/kernel/payments/checkout-result';

type PayTexts = TextsOf<typeof CHECKOUT_TEXTS>['pay'];

const FAILURES = new Map<string, keyof PayTexts>([
  ['cancelled', 'failCancelled'],
  ['store_module_unavailable', 'failUnavailable'],
  ['provider_not_enabled', 'failUnavailable'],
  ['not_store_surface', 'failWebCheckout'],
  [AUTH_REQUIRED, 'failNeedSignIn'],
  ['unauthorized', 'failNeedSignIn'],
]);

/** Why a checkout came to nothing, by the code of its reason. */
export function checkoutFailCopy(reason: string, pay: PayTexts): string {
  return pay[FAILURES.get(reason) ?? 'failGeneric'];
}

export function checkoutNeedsAccount(reason: string): boolean {
  return FAILURES.get(reason) === 'failNeedSignIn';
}

/** What a screen reader says of the pay button. */
export function checkoutPayReading(face: string, label: string): string {
  return [face, label].filter(Boolean).join(', ');
}

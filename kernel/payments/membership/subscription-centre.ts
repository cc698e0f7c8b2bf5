import type { TextsOf } from '@/kernel/i18n/define-texts';
import { CHECKOUT_TEXTS } from '@/kernel/i18n/english/checkout';
import { textsNow } from '@/kernel/i18n/texts';
import { billingModule } from '@/kernel/payments/store/billing-module';
import { isStoreIapSurface, storeSurface } from '@/kernel/platform/store-surface';
import { leaveForLink } from '@/kernel/surfaces/links/leave-for-link';
import { showToast } from '@/kernel/ui/toast/show-toast';

type SubscriptionTexts = TextsOf<typeof CHECKOUT_TEXTS>['subscription'];

/** As the store knows this app. */
const PACKAGE = 'cc.orvanta.app';

/** Only where the phone's store can have sold one: not in a browser. */
export function canManageSubscription(): boolean {
  return isStoreIapSurface() && billingModule() !== null;
}

/** The store's own page for it: there it is changed and cancelled, and nowhere else. */
export function subscriptionCenterUrl(sku?: string): string | null {
  switch (storeSurface()) {
    case 'android_app': {
      const query = sku ? `?package=${PACKAGE}&sku=${encodeURIComponent(sku)}` : '';
      return `https://play.google.com/store/account/subscriptions${query}`;
    }
    case 'ios_app':
      return 'https://apps.apple.com/account/subscriptions';
    case 'web':
      return null;
  }
}

/** Takes the user there. Resolves to what there is to tell them, null when it opened. */
export async function leaveForSubscriptionCenter(
  { manageFailed, manageFailedCopied, manageFailedAt }: SubscriptionTexts,
  sku?: string,
): Promise<string | null> {
  if (await openInStore(sku)) return null;
  return leaveForLink(subscriptionCenterUrl(sku), {
    failed: manageFailed,
    failedCopied: manageFailedCopied,
    failedAt: manageFailedAt,
  });
}

/** Takes the user there, or tells them where it is. */
export async function openSubscriptionCenter(): Promise<void> {
  const failure = await leaveForSubscriptionCenter(textsNow(CHECKOUT_TEXTS).subscription);
  if (failure !== null) showToast(failure, { type: 'warning' });
}

async function openInStore(skuAndroid?: string): Promise<boolean> {
  const billing = billingModule();
  if (!billing) return false;
  try {
    await billing.deepLinkToSubscriptionsAndroid({ packageNameAndroid: PACKAGE, skuAndroid });
    return true;
  } catch {
    return false;
  }
}

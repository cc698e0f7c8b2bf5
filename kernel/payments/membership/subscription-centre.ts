import { SUBSCRIPTION_TEXTS } from '@/kernel/i18n/modules/subscription/en';
import { textsNow } from '@/kernel/i18n/texts';
import { billingModule } from '@/kernel/payments/store/billing-module';
import { isStoreIapSurface, storeSurface } from '@/kernel/platform/store-surface';
import { leaveForLink } from '@/kernel/surfaces/links/leave-for-link';
import { showToast } from '@/kernel/ui/toast/show-toast';

/** As the store knows this app. */
const PACKAGE = 'cc.orvanta.app';

/** Only where the phone's store can have sold one: not in a browser. */
export function canManageSubscription(): boolean {
  return isStoreIapSurface() && billingModule() !== null;
}

/** The store's own page for it: there it is changed and cancelled, and nowhere else. */
function subscriptionCenterUrl(): string | null {
  switch (storeSurface()) {
    case 'android_app':
      return 'https://play.google.com/store/account/subscriptions';
    case 'ios_app':
      return 'https://apps.apple.com/account/subscriptions';
    case 'web':
      return null;
  }
}

/** Takes the user there, or tells them where it is. */
export async function leaveForSubscriptionCenter(): Promise<void> {
  if (await openInStore()) return;
  const texts = textsNow(SUBSCRIPTION_TEXTS);
  const failure = await leaveForLink(subscriptionCenterUrl(), {
    failed: texts.manageFailed,
    failedCopied: texts.manageFailedCopied,
    failedAt: texts.manageFailedAt,
  });
  if (failure !== null) showToast(failure, { type: 'warning' });
}

async function openInStore(): Promise<boolean> {
  const billing = billingModule();
  if (!billing) return false;
  try {
    await billing.deepLinkToSubscriptionsAndroid({ packageNameAndroid: PACKAGE });
    return true;
  } catch {
    return false;
  }
}

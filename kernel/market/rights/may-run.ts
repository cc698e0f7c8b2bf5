import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import type { MicroAppSubscription } from '@/kernel/bff/credits/app-subscriptions';
import { MEMBERSHIP_TIERS, type MembershipTier } from '@/kernel/bff/membership';
import { CREDITS_PER_USD } from '@/kernel/wallet/economy/conversions';
import { evaluateMicroAppAccess } from '@/kernel/wallet/economy/micro-app-access';

/** Whoever wants to run an app, as far as it is known; null for what is still being read. */
export interface AppUser {
  /** Null for a guest. */
  userId: string | null;
  tier: MembershipTier | null;
  /** The ids of the apps that they have paid for. */
  boughtApps: readonly string[] | null;
  /** The ids of the apps that they have made. */
  ownedApps: readonly string[] | null;
}

/**
 * "free": for everybody; "bought": paid for, or their own; "covered": their membership pays; "priced": it has to be
 * bought; "unknown": what they have is not known yet.
 */
type AppRight = 'free' | 'bought' | 'covered' | 'priced' | 'unknown';

type PricedApp = Pick<CatalogApp, 'appId' | 'priceCredits' | 'priceUsd' | 'creatorUserId'>;

export function appRight(app: PricedApp, user: AppUser): AppRight {
  if (appPrice(app) === 0) return 'free';
  const { tier, boughtApps } = user;
  if (boughtApps?.includes(app.appId) || isOwnApp(app, user)) return 'bought';
  const covering = MEMBERSHIP_TIERS.filter((one) => isCovered(app, one));
  if (covering.includes(tier ?? 'free')) return 'covered';
  // What no membership pays for has its price, whatever the user is a member of.
  const isUnknown = boughtApps === null || (tier === null && covering.length > 0);
  return isUnknown ? 'unknown' : 'priced';
}

export function mayRunApp(app: PricedApp, user: AppUser): boolean {
  return !['priced', 'unknown'].includes(appRight(app, user));
}

/** What a year of the app costs, in credits. Its price in dollars only tells whether a membership covers it. */
export function appPrice({ priceCredits = 0 }: Pick<CatalogApp, 'priceCredits'>): number {
  return priceCredits > 0 ? priceCredits : 0;
}

/** The apps that these let their holder run now. Others are services for an app. */
export function boughtApps(subscriptions: readonly MicroAppSubscription[]): string[] {
  return subscriptions
    .filter((held) => held.subscriptionType === 'annual' && isRunning(held))
    .map(({ appId }) => appId);
}

/** The server says so. By a device's clock that is ahead, what runs would be over, and be paid for again. */
export function isRunning({ status }: Pick<MicroAppSubscription, 'status'>): boolean {
  return status === 'active';
}

/** The device's list counts only where the catalog names no maker. */
export function isOwnApp(
  { appId, creatorUserId }: PricedApp,
  { userId, ownedApps }: AppUser,
): boolean {
  if (userId === null) return false;
  return creatorUserId ? creatorUserId === userId : (ownedApps?.includes(appId) ?? false);
}

function isCovered(app: PricedApp, tier: MembershipTier): boolean {
  const usd = app.priceUsd ?? appPrice(app) / CREDITS_PER_USD;
  return evaluateMicroAppAccess(tier, usd).isVipFree;
}

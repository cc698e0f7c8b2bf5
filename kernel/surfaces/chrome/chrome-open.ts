import { keyboardIsUp } from '@/kernel/keyboard/keyboard';
import { isSignedIn } from '@/kernel/session/session-settle';
import { stageIsFree } from '@/kernel/stage/stage';
import type { SearchBucket } from '@/kernel/surfaces/overlay/search-bucket';
import { forgetChromeIntent, rememberChromeIntent } from './chrome-intent';
import { isCheckoutKind } from './chrome-kinds';
import { noteFavoritesTab, noteVipPlan } from './chrome-seeds';
import { currentChromeSheet, pushChromeSheet } from './chrome-trail';

export function openProfile(): void {
  pushChromeSheet('profile');
}

export function openFavorites(tab?: SearchBucket): void {
  pushChromeSheet('favorites', noteFavoritesTab(tab));
}

export function openAppearance(): void {
  pushChromeSheet('appearance');
}

export function openVip(
  planId?: string,
  forceAntom?: boolean,
  antomMethod?: string,
  forceStripe?: boolean,
): void {
  pushChromeSheet('vip', noteVipPlan(planId, forceAntom, antomMethod, forceStripe));
}

export function openMembershipBenefits(): void {
  pushChromeSheet('benefits');
}

export function openCompute(
  packId?: string,
  forceAntom?: boolean,
  antomMethod?: string,
  forceStripe?: boolean,
): void {
  pushChromeSheet('compute', noteVipPlan(packId, forceAntom, antomMethod, forceStripe));
}

export function openInbox(): void {
  pushChromeSheet('inbox');
}

export function openPublishCenter(): void {
  pushChromeSheet('publish');
}

/** Asks a guest to sign in first, and opens then. */
export function openProfileEdit(): void {
  if (isSignedIn()) {
    forgetChromeIntent();
    pushChromeSheet('profile-edit');
  } else {
    rememberChromeIntent('profile-edit');
    pushChromeSheet('auth');
  }
}

export function openSettings(): void {
  pushChromeSheet('settings');
}

export function openAuth(): void {
  pushChromeSheet('auth');
}

export function openCheckin(): void {
  pushChromeSheet('checkin');
}

export function openOrderHistory(): void {
  pushChromeSheet('orders');
}

/** For a checkout that needs an account: it shows again once the user has signed in. */
export function requestCheckoutSignIn(): void {
  const kind = currentChromeSheet();
  if (!kind || !isCheckoutKind(kind)) return;
  rememberChromeIntent(kind);
  pushChromeSheet('auth');
}

/** After the session ended by itself: only where the sheet interrupts nothing. */
export function offerAuthAfterExpiry(): void {
  if (keyboardIsUp()) return;
  if (currentChromeSheet() !== null || stageIsFree()) pushChromeSheet('auth');
}

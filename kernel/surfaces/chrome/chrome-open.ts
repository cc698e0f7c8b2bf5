import { keyboardIsUp } from '@/kernel/keyboard/keyboard';
import { isSignedIn } from '@/kernel/session/session-settle';
import { stageIsFree } from '@/kernel/stage/stage';
import type { SearchBucket } from '@/kernel/surfaces/overlay/search-bucket';
import { bindChromeAccount } from './chrome-account';
import { forgetChromeIntent, rememberChromeIntent } from './chrome-intent';
import { type ChromeSheetKind, isCheckoutKind } from './chrome-kinds';
import { noteFavoritesTab, noteVipPlan } from './chrome-seeds';
import { backChromeSheet, currentChromeSheet, pushChromeSheet } from './chrome-trail';

export function openProfile(): void {
  open('profile');
}

export function openFavorites(tab?: SearchBucket): void {
  open('favorites', noteFavoritesTab(tab));
}

export function openAppearance(): void {
  open('appearance');
}

export function openVip(
  planId?: string,
  forceAntom?: boolean,
  antomMethod?: string,
  forceStripe?: boolean,
): void {
  open('vip', noteVipPlan(planId, forceAntom, antomMethod, forceStripe));
}

export function openMembershipBenefits(): void {
  open('benefits');
}

export function openCompute(
  packId?: string,
  forceAntom?: boolean,
  antomMethod?: string,
  forceStripe?: boolean,
): void {
  open('compute', noteVipPlan(packId, forceAntom, antomMethod, forceStripe));
}

export function openInbox(): void {
  open('inbox');
}

export function openPublishCenter(): void {
  open('publish');
}

/** Asks a guest to sign in first, and opens then. */
export function openProfileEdit(): void {
  if (isSignedIn()) {
    forgetChromeIntent();
    open('profile-edit');
  } else {
    rememberChromeIntent('profile-edit');
    open('auth');
  }
}

export function openSettings(): void {
  open('settings');
}

export function openAuth(): void {
  open('auth');
}

export function openCheckin(): void {
  open('checkin');
}

export function openOrderHistory(): void {
  open('orders');
}

/** Does nothing where another sheet has opened over the orders. */
export function closeOrderHistory(): void {
  if (currentChromeSheet() === 'orders') backChromeSheet();
}

/** For a checkout that needs an account: it shows again once the user has signed in. */
export function requestCheckoutSignIn(): void {
  const kind = currentChromeSheet();
  if (!kind || !isCheckoutKind(kind)) return;
  rememberChromeIntent(kind);
  open('auth');
}

/** Offers the sign-in after the session has expired, but only where the sheet interrupts nothing. */
export function offerAuthAfterExpiry(): void {
  if (isRoomForAuth()) open('auth');
}

export function isRoomForAuth(): boolean {
  return !keyboardIsUp() && (currentChromeSheet() !== null || stageIsFree());
}

function open(kind: ChromeSheetKind, reseed?: boolean): void {
  bindChromeAccount();
  pushChromeSheet(kind, reseed);
}

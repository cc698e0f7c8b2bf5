import { type Session, userIdOf } from '@/kernel/session/session-record';
import { sessionEndingFromExpiry } from '@/kernel/session/session-renewal';
import { isSignedIn } from '@/kernel/session/session-settle';
import { subscribeAccountChange } from '@/kernel/session/session-store';
import { createOnce } from '@/kernel/signals/single-flight';
import { closeThenOpen } from '@/kernel/stage/stage';
import { landedFromPageHop } from '@/kernel/surfaces/links/hop-return';
import { tabNoteIsMine } from '@/kernel/workspace/tab-notes';
import {
  dropStoredChromeIntent,
  forgetChromeIntent,
  peekChromeIntentInHand,
  peekStoredChromeIntent,
  rememberChromeIntent,
  takeChromeIntentInHand,
  takeStoredChromeIntent,
} from './chrome-intent';
import {
  type ChromeSheetKind,
  isCheckoutKind,
  isChromeSheetKind,
  needsAccount,
} from './chrome-kinds';
import { forgetSheetSeeds } from './chrome-seeds';
import { CHROME_TRAIL_MAX, chromeTrail, pushChromeSheet, setChromeTrail } from './chrome-trail';
import { takeParkedChromeTrail } from './parked-trail';

let trailRestored = false;
let intentResumed = false;

/**
 * Starts with the first sheet. From then on each sign-in and sign-out opens or closes the sheets that need an account.
 */
export const bindChromeAccount = createOnce(() => subscribeAccountChange(followAccount));

/** Takes the sign-in sheet away when nobody needs it any more. */
export function dropAuthStep(): void {
  const next = chromeTrail().filter((kind) => kind !== 'auth');
  if (next.length === chromeTrail().length) return;
  if (next.length === 0) forgetSheetSeeds();
  setChromeTrail(next);
}

/** Brings a sheet to the front, back to where it stands when it is already open. */
export function resumeTo(kind: ChromeSheetKind): void {
  const at = chromeTrail().lastIndexOf(kind);
  if (at < 0) pushChromeSheet(kind);
  else setChromeTrail(chromeTrail().slice(0, at + 1));
}

/** Whether the sheet is open, or will open again after a sign-in. */
export function chromeWayBackTo(kind: ChromeSheetKind): boolean {
  const awaited = [peekChromeIntentInHand(), peekStoredChromeIntent()];
  return chromeTrail().includes(kind) || awaited.includes(kind);
}

/** Opens the sheets again that were open before this web page was loaded. */
export function restoreChromeTrail(): void {
  if (trailRestored) return;
  if (landedFromPageHop() && peekStoredChromeIntent()) return;
  trailRestored = true;
  bindChromeAccount();

  const parked = takeParkedChromeTrail();
  if (!parked || !tabNoteIsMine(parked.by)) return;
  const open = chromeTrail();
  const kinds = parked.kinds.filter(isChromeSheetKind).filter((kind) => {
    const returns = kind !== 'auth' && !isCheckoutKind(kind) && !open.includes(kind);
    return returns && (!needsAccount(kind) || isSignedIn());
  });
  if (kinds.length > 0) setChromeTrail([...kinds, ...open].slice(-CHROME_TRAIL_MAX));
}

/** Goes on to the sheet for which the user left the page to sign in. */
export function resumeStoredChromeIntent(): void {
  if (intentResumed) return;
  intentResumed = true;
  const stored = takeStoredChromeIntent();
  if (stored === 'none' || !isSignedIn()) return;
  restoreChromeTrail();
  if (stored !== 'stale') resumeTo(stored);
}

function followAccount(session: Session, before: Session): void {
  if (session.kind !== 'signed-in') {
    leaveAccount();
  } else if (userIdOf(before)) {
    closeAccountSheets();
    forgetSheetSeeds();
    forgetChromeIntent();
    dropAuthStep();
  } else {
    goOnSignedIn();
  }
}

function leaveAccount(): void {
  const isExpired = sessionEndingFromExpiry();
  if (!isExpired) forgetSheetSeeds();
  const closed = closeAccountSheets();
  // After an expired session the user finds the sheet again with the next sign-in. After a sign-out on purpose they
  // don't.
  if (closed && isExpired) rememberChromeIntent(closed);
  else forgetChromeIntent();
}

function goOnSignedIn(): void {
  const intent = takeChromeIntentInHand();
  if (!intent) {
    dropAuthStep();
    return;
  }
  closeThenOpen(
    () => {
      dropAuthStep();
      dropStoredChromeIntent();
    },
    () => resumeTo(intent),
  );
}

/** Returns the last sheet that it closed. */
function closeAccountSheets(): ChromeSheetKind | undefined {
  const closing = chromeTrail().filter(needsAccount);
  if (closing.length > 0) setChromeTrail(chromeTrail().filter((kind) => !needsAccount(kind)));
  return closing.at(-1);
}

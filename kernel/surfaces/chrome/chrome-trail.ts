import { abandonResumeAfterSignIn } from '@/kernel/session/resume-after-sign-in';
import { isSignedIn } from '@/kernel/session/session-settle';
import { createBroadcast } from '@/kernel/signals/broadcast';
import { bindStageCloser, leaveStage, takeStage } from '@/kernel/stage/stage';
import { forgetChromeIntent } from './chrome-intent';
import type { ChromeSheetKind } from './chrome-kinds';
import { forgetSheetSeeds } from './chrome-seeds';
import { parkChromeTrail } from './parked-trail';

export const CHROME_TRAIL_MAX = 4;
const STAGE_ID = 'chrome';

/** The sheets that are open, the one in front last. */
let trail: readonly ChromeSheetKind[] = [];

const sheets = createBroadcast<ChromeSheetKind | null>();
const reseeds = createBroadcast<ChromeSheetKind>();

export function chromeTrail(): readonly ChromeSheetKind[] {
  return trail;
}

export function currentChromeSheet(): ChromeSheetKind | null {
  return trail.at(-1) ?? null;
}

export function chromeSheetCanGoBack(): boolean {
  return trail.length > 1;
}

/** Hears which sheet shows. A new one waits for the stage, so it may be heard later than it was opened. */
export const subscribeChromeSheet = sheets.subscribe;

/** Hears that the seeds may have changed, also under a sheet that stays in front. */
export function subscribeChromeSeeds(listener: () => void): () => void {
  const ends = [sheets.subscribe(() => listener()), reseeds.subscribe(() => listener())];
  return () => {
    for (const end of ends) end();
  };
}

export function setChromeTrail(kinds: readonly ChromeSheetKind[]): void {
  trail = [...kinds];
  parkChromeTrail(trail);
  if (trail.length > 0) {
    bindStageCloser(STAGE_ID, closeChromeSheet);
    takeStage(STAGE_ID, () => sheets.emit(currentChromeSheet()));
  } else {
    leaveStage(STAGE_ID);
    sheets.emit(null);
  }
}

/** With `reseed`, a sheet that is already in front hears that it was given new seeds. */
export function pushChromeSheet(kind: ChromeSheetKind, reseed = false): void {
  if (kind !== currentChromeSheet()) {
    setChromeTrail([...trail.slice(1 - CHROME_TRAIL_MAX), kind]);
  } else if (reseed) {
    reseeds.emit(kind);
  }
}

export function backChromeSheet(): void {
  if (trail.length === 0) return;
  const next = trail.slice(0, -1);
  if (next.length === 0) forgetSheetSeeds();
  if (trail.includes('auth') && !next.includes('auth') && !isSignedIn()) {
    forgetChromeIntent();
    abandonResumeAfterSignIn();
  }
  setChromeTrail(next);
}

export function closeChromeSheet(): void {
  forgetSheetSeeds();
  if (trail.includes('auth') && !isSignedIn()) abandonResumeAfterSignIn();
  forgetChromeIntent();
  setChromeTrail([]);
}

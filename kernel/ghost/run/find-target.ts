import { FLIGHT_MIN_MS, REMEASURE_DRIFT, TARGET_RETRY_MS } from '@/kernel/ghost/script/limits';
import type { GhostTarget } from '@/kernel/ghost/script/script-types';
import { GhostError, isGhostError } from '@/kernel/ghost/wire/ghost-error';
import { cutShort } from './cut-short';
import type { Drive } from './drive';
import { distance, flightDuration, rectCenter } from './flight';
import type { GhostRect } from './run-types';

/** A page that has just changed often needs a moment to show what comes next. */
const RETRY_PAUSES_MS = [150, TARGET_RETRY_MS];

/** Finds the target and moves the pointer there. Null only for an optional target that is not on the page. */
export async function flyTo(
  drive: Drive,
  target: GhostTarget,
  optional = false,
): Promise<GhostRect | null> {
  const rect = await findTarget(drive, target, optional);
  if (!rect || !drive.overlay) return rect;
  const center = rectCenter(rect);
  await land(drive, rect, flightDuration(drive.pointer, center, drive.reducedMotion));

  const again = await drive.driver.resolve(target).catch(() => null);
  drive.life.checkAlive();
  if (!again || distance(center, rectCenter(again)) <= REMEASURE_DRIFT) {
    // Another element may have taken the same place meanwhile, so use its slot and name.
    return again ? { ...rect, slot: again.slot, name: again.name } : rect;
  }
  await land(drive, again, drive.reducedMotion ? 0 : FLIGHT_MIN_MS);
  return again;
}

async function land(drive: Drive, rect: GhostRect, ms: number): Promise<void> {
  if (drive.overlay) await cutShort(drive.overlay.flyTo(rect, ms), drive.life.signal);
  drive.life.checkAlive();
  drive.pointer = rectCenter(rect);
}

async function findTarget(
  drive: Drive,
  target: GhostTarget,
  optional: boolean,
): Promise<GhostRect | null> {
  let rect = await lookFor(drive, target);
  if (optional) return rect;
  for (const pause of RETRY_PAUSES_MS) {
    if (rect) return rect;
    await drive.clock.sleep(pause, drive.life.signal);
    drive.life.checkAlive();
    rect = await lookFor(drive, target);
  }
  if (!rect) throw new GhostError('E_TARGET_NOT_FOUND', '目标未找到', { target });
  return rect;
}

/** Asks the page for the target, and a second time if the answer got lost. */
async function lookFor({ driver, life }: Drive, target: GhostTarget): Promise<GhostRect | null> {
  const rect = await driver.resolve(target).catch((error: unknown) => {
    life.checkAlive();
    if (isGhostError(error) && error.code === 'E_WIRE_TIMEOUT') return driver.resolve(target);
    throw error;
  });
  life.checkAlive();
  return rect;
}

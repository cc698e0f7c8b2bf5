/*
 * Decides, before a step acts, whether it may go ahead, is left out or has to be agreed to. The
 * caller's `allows` is heard first; then the user is asked about what deletes or is marked to be
 * confirmed. Both questions pass through `whileAsked`, which tells the run's life that it is
 * waiting and ends the wait when the run is stopped.
 */
import { pickLocalized } from '@/kernel/ghost/script/pick-localized';
import type { GhostStep } from '@/kernel/ghost/script/script-types';
import { NEVER_TAP_SLOTS } from '@/kernel/ghost/script/slots';
import { GhostError } from '@/kernel/ghost/wire/ghost-error';
import { cutShort } from './cut-short';
import type { Drive } from './drive';
import type { GhostRect } from './run-types';

/**
 * Whether the step may touch what was found. Any link can carry a script, so what deletes is known by the page's own
 * marks, and the user is asked whatever the script says. Demonstrations never touch it.
 */
export async function mayTouch(
  drive: Drive,
  step: GhostStep,
  found: readonly GhostRect[],
): Promise<boolean> {
  // The step's own places count as well as those found, so a deleting slot named by the script is
  // noticed even if the page reports another.
  const deletes = [...found, step.target, step.from, step.to].some(
    (place) => place?.slot !== undefined && NEVER_TAP_SLOTS.has(place.slot),
  );
  const { allows } = drive;
  if (
    allows &&
    !(await whileAsked(
      drive,
      allows(step, found).catch(() => false),
    ))
  ) {
    throw new GhostError('E_CONFIRM_DECLINED');
  }
  if (!deletes && !isConfirmTap(step)) return true;
  if (drive.mode === 'showcase') return false;
  await askUser(drive, step, deletes);
  return true;
}

export function isConfirmTap({ op, confirm }: GhostStep): boolean {
  return op === 'tap' && confirm === true;
}

async function askUser(drive: Drive, step: GhostStep, deletes: boolean): Promise<void> {
  const { confirm, locale, at } = drive;
  if (!confirm) throw new GhostError('E_CONFIRM_UNAVAILABLE');
  const request = { stepLabel: pickLocalized(step.label, locale), stepIndex: at, deletes };
  const answer = await whileAsked(
    drive,
    confirm(request).catch(() => 'decline' as const),
  );
  if (answer !== 'confirm') throw new GhostError('E_CONFIRM_DECLINED');
}

async function whileAsked<T>({ life }: Drive, answering: Promise<T>): Promise<T | undefined> {
  life.fire('confirm_wait');
  // A stop turns the answer into undefined. `checkAlive` then throws the code of the stop, so it
  // isn't taken for a refusal.
  const answer = await cutShort(answering, life.signal).catch(() => undefined);
  life.fire('confirm_done');
  life.checkAlive();
  return answer;
}

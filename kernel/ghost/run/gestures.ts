/*
 * Shows through the overlay what the pointer does for a step, with plain presses where the overlay
 * lacks the special one. `show` plays one gesture and lets the step go on only if the run was not
 * stopped meanwhile.
 */
import type { GhostStep } from '@/kernel/ghost/script/script-types';
import { cutShort } from './cut-short';
import type { Drive } from './drive';

/** What the pointer shows before the page acts. */
export type Gesture = (drive: Drive, step: GhostStep) => Promise<unknown> | undefined;

const DOUBLE_TAP_MS = 120;

export async function show(drive: Drive, step: GhostStep, gesture?: Gesture): Promise<void> {
  const shown = gesture?.(drive, step);
  // The overlay's promise may never settle, so the stop signal has to end this wait.
  if (shown) await cutShort(shown, drive.life.signal);
  drive.life.checkAlive();
}

export function press({ overlay }: Drive) {
  return overlay?.press();
}

export async function pressTwice(
  { overlay, clock, life }: Drive,
  { delayMs }: GhostStep,
): Promise<void> {
  if (overlay?.doublePress) return overlay.doublePress();
  await overlay?.press();
  await clock.sleep(delayMs ?? DOUBLE_TAP_MS, life.signal);
  await overlay?.press();
}

export function pressLong({ overlay }: Drive, { durationMs }: GhostStep) {
  return overlay?.longPress ? overlay.longPress(durationMs) : overlay?.press();
}

/**
 * Without a duration, or with 0, there is nothing to wait for.
 */
export function dwell({ clock, life }: Drive, { durationMs }: GhostStep) {
  return durationMs ? clock.sleep(durationMs, life.signal) : undefined;
}

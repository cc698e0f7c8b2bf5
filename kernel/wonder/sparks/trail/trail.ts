import { activeLocale } from '@/kernel/i18n/active-locale';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { parseJson } from '@/kernel/net/parse-json';
import { createCell } from '@/kernel/signals/cell';
import { runOnKvLine } from '@/kernel/signals/key-line';
import { noteDayKey, sweepDayKeys } from '@/kernel/storage/day-keys';
import { setKv } from '@/kernel/storage/kv-store';
import { dayStamp } from '@/kernel/ui/time/day-signal';
import {
  settledWorkspaceBucket,
  stillCurrentWorkspace,
  type WorkspaceBucket,
} from '@/kernel/workspace/bucket';
import { readCarried } from '@/kernel/workspace/guest-carry';
import { joinTrails, makeStep, parseTrail, type Trail, type WonderStepKind } from './trail-steps';

/** A trail as it was, so that it can be brought back on the same day. */
export interface WonderTrailSnapshot {
  steps: Trail;
  day: string;
}

const SCOPE = 'wonder.trail';

/** The trail that was read or changed last, and which one it is. */
export const shownTrail = createCell<{ key: string; steps: Trail } | null>(null);

/** Each day and language has one of its own. */
export function trailKey(bucket: WorkspaceBucket, locale: LocaleCode, day: string): string {
  return `orvanta.wonder.trail.${bucket}.${locale}.${day}`;
}

/** Adds something that the user has just done to the trail of today. */
export async function recordWonderStep(
  kind: WonderStepKind,
  label: string,
  contentId?: string,
): Promise<void> {
  const step = makeStep(kind, label, Date.now(), contentId);
  if (step) await changeTrail((steps) => joinTrails([step], steps));
}

export async function loadWonderTrail(): Promise<Trail> {
  return (await changeTrail(() => null)).steps;
}

/** For whoever offers to clear it, with the next as the way back. @public */
export function clearWonderTrail(): Promise<WonderTrailSnapshot> {
  return changeTrail(() => []);
}

/** False when the day is over, or there was nothing. @public */
export async function restoreWonderTrail({ steps, day }: WonderTrailSnapshot): Promise<boolean> {
  if (steps.length === 0 || day !== dayStamp()) return false;
  await changeTrail((present) => joinTrails(steps, present));
  return true;
}

function joinTexts(account: string, guest: string): string {
  return JSON.stringify(joinTrails(parseTrail(parseJson(account)), parseTrail(parseJson(guest))));
}

/** Resolves to what it was before. An update that gives null only reads. */
async function changeTrail(update: (steps: Trail) => Trail | null): Promise<WonderTrailSnapshot> {
  const day = dayStamp();
  const locale = activeLocale();
  const bucket = await settledWorkspaceBucket();
  const keyOf = (owner: WorkspaceBucket) => trailKey(owner, locale, day);
  const key = keyOf(bucket);
  return runOnKvLine(key, async () => {
    if (!stillCurrentWorkspace(bucket)) return { steps: [], day };
    const { failed, text } = await readCarried(keyOf, joinTexts);
    const steps = parseTrail(parseJson(text));
    // What couldn't be read must not be written over.
    const next = failed ? null : update(steps);
    shownTrail.set({ key, steps: next ?? steps });
    if (next) {
      void setKv(key, JSON.stringify(next));
      if (text === null) await sweepDayKeys(SCOPE, day);
      await noteDayKey(SCOPE, day, key);
    }
    return { steps, day };
  });
}

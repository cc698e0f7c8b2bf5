import type { GhostRect, GhostWireDriver } from '@/kernel/ghost/run/run-types';
import { pickLocalized } from '@/kernel/ghost/script/pick-localized';
import type { GhostScript, GhostStep, GhostTarget } from '@/kernel/ghost/script/script-types';
import { RUN_SCREEN_TEXTS } from '@/kernel/i18n/english/run-screen';
import { nameInText } from '@/kernel/i18n/name-in-text';
import { textsNow } from '@/kernel/i18n/texts';
import { interpolate } from '@/kernel/i18n/translate';

const LOOKS: ReadonlySet<string | null> = new Set([
  'wait',
  'wait_for',
  'expect',
  'hover',
  'scroll_to',
  'assert_text',
  'assert_value',
]);

/** Whether a step changes nothing on the page. */
export function isLook(op: string | null): boolean {
  return LOOKS.has(op);
}

interface TaskWords {
  lines: string[];
  /** What the lines call the things that would be touched. */
  names: ReadonlySet<string>;
}

/**
 * Describes a script to the user, with one line for each step. Things are named as they are on the page, since the
 * script's author could call them anything. Null when the page doesn't answer.
 */
export async function describeTask(
  driver: Pick<GhostWireDriver, 'hello' | 'resolve'>,
  { steps }: GhostScript,
  locale: string,
): Promise<TaskWords | null> {
  if (!Array.isArray(steps) || !(await driver.hello('live'))) return null;
  const texts = textsNow(RUN_SCREEN_TEXTS).consent;
  const lines: string[] = [];
  const names = new Set<string>();
  for (const step of steps as readonly GhostStep[]) {
    if (isLook(step?.op)) continue;
    const { op, text, target, from } = step;
    if (op === 'type') {
      lines.push(interpolate(texts.typeStep, { text: whole(pickLocalized(text, locale)) }));
      continue;
    }
    const name = await nameOf(driver, from ?? target, locale);
    lines.push(describeTouch(op, name));
    if (name) names.add(name);
  }
  return { lines: [...new Set(lines)], names };
}

export function describeTouch(op: string, name: string | undefined): string {
  const texts = textsNow(RUN_SCREEN_TEXTS).consent;
  return name
    ? interpolate(op === 'tap' ? texts.tapStep : texts.useStep, { name: whole(name) })
    : texts.placeStep;
}

/** Never shortened: what matters may stand at the end. */
function whole(text: string): string {
  return nameInText(text, Infinity);
}

/** The name of what this step would touch, as it is on the page now. Undefined for a step that can do no harm. */
export function touchedName({ op }: GhostStep, [found]: readonly GhostRect[]): string | undefined {
  return op === 'type' || isLook(op) ? undefined : found?.name;
}

/**
 * The name of a step's target. A later step may need something that is not on the page yet: then the words by which it
 * will be found are used.
 */
async function nameOf(
  driver: Pick<GhostWireDriver, 'resolve'>,
  target: GhostTarget | undefined,
  locale: string,
): Promise<string | undefined> {
  if (!target) return undefined;
  const found = await driver.resolve(target).catch(() => null);
  const { name, gt, slot } = target;
  return found?.name ?? (name && pickLocalized(name, locale)) ?? gt ?? slot;
}

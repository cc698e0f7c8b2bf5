import type { GhostWireDriver } from '@/kernel/ghost/run/run-types';
import { pickLocalized } from '@/kernel/ghost/script/pick-localized';
import type { GhostScript, GhostStep, GhostTarget } from '@/kernel/ghost/script/script-types';
import { APP_CONSENT_TEXTS } from '@/kernel/i18n/modules/app-consent/en';
import { textsNow } from '@/kernel/i18n/texts';
import { interpolate } from '@/kernel/i18n/translate';

/** These leave the page as it is. */
const LOOKS: ReadonlySet<string> = new Set([
  'wait',
  'wait_for',
  'expect',
  'hover',
  'scroll_to',
  'assert_text',
  'assert_value',
]);

/**
 * What a script would do, in words for the user, a line a step. Things go by the names that they have on the page: the
 * script's own words for them are its maker's. Null when the page does not answer.
 */
export async function describeTask(
  driver: Pick<GhostWireDriver, 'hello' | 'resolve'>,
  { steps }: GhostScript,
  locale: string,
): Promise<string[] | null> {
  if (!Array.isArray(steps) || !(await driver.hello('live'))) return null;
  const texts = textsNow(APP_CONSENT_TEXTS);
  const lines: string[] = [];
  for (const step of steps as readonly GhostStep[]) {
    if (LOOKS.has(step?.op)) continue;
    const { op, text, target, from } = step;
    if (op === 'type') {
      lines.push(interpolate(texts.typeStep, { text: pickLocalized(text, locale) }));
      continue;
    }
    const name = await nameOf(driver, from ?? target, locale);
    const words = op === 'tap' ? texts.tapStep : texts.useStep;
    lines.push(name ? interpolate(words, { name }) : texts.placeStep);
  }
  return [...new Set(lines)];
}

/** What a later step presses may not be there yet: then that has to do by which it will be found. */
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

import { runningAppName } from '@/kernel/apps/active-run-context';
import type { GhostRunOptions } from '@/kernel/ghost/run/run-options';
import type { GhostWireDriver } from '@/kernel/ghost/run/run-types';
import type { GhostScript } from '@/kernel/ghost/script/script-types';
import { RUN_SCREEN_TEXTS } from '@/kernel/i18n/english/run-screen';
import { textsNow } from '@/kernel/i18n/texts';
import { interpolate } from '@/kernel/i18n/translate';
import { askUser } from '@/kernel/ui/modals/ask-user';
import { describeTask, describeTouch, touchedName } from './describe-task';

interface TaskPlace {
  appId: string;
  locale: string;
  /** Takes the question back. */
  until: AbortSignal;
}

/** Whether a step of the task may touch what was found for it. */
type StepRule = NonNullable<GhostRunOptions['allows']>;

/**
 * Lets the user decide about a task that he has not asked for. He is told what it would do, and where. Null for a no.
 * The page changes while it is worked on, and a script can count on that: what was not named before is asked about then.
 */
export async function allowTask(
  driver: GhostWireDriver,
  script: GhostScript,
  { appId, locale, until }: TaskPlace,
): Promise<StepRule | null> {
  const words = await describeTask(driver, script, locale);
  if (!words) return null;
  const { lines, names } = words;
  // Without a line it only looks.
  if (lines.length > 0 && !(await ask(lines))) return null;
  const known = new Set(names);
  return async (step, found) => {
    const name = touchedName(step, found);
    if (name === undefined || known.has(name)) return true;
    const isAllowed = await ask([describeTouch(step.op, name)]);
    if (isAllowed) known.add(name);
    return isAllowed;
  };

  async function ask(what: readonly string[]): Promise<boolean> {
    const texts = textsNow(RUN_SCREEN_TEXTS).consent;
    const answer = await askUser({
      title: interpolate(texts.linkTask, { app: await runningAppName(appId) }),
      body: what.map((line) => `• ${line}`).join('\n'),
      answers: [
        { label: texts.allow, value: true, look: 'primary' },
        { label: texts.deny, value: false },
      ],
      isUncalled: true,
      until,
    });
    return answer === true;
  }
}

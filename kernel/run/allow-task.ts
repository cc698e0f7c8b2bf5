import { runningAppName } from '@/kernel/apps/active-run-context';
import type { GhostRunOptions } from '@/kernel/ghost/run/run-options';
import type { GhostWireDriver } from '@/kernel/ghost/run/run-types';
import type { GhostScript } from '@/kernel/ghost/script/script-types';
import { RUN_SCREEN_TEXTS } from '@/kernel/i18n/english/run-screen';
import { nameInText } from '@/kernel/i18n/name-in-text';
import { textsNow } from '@/kernel/i18n/texts';
import { interpolate } from '@/kernel/i18n/translate';
import { askUser } from '@/kernel/ui/modals/ask-user';
import { describeTask, describeTouch, touchedName } from './describe-task';

interface TaskPlace {
  appId: string;
  locale: string;
  /** Fires when the question should be closed without an answer. */
  until: AbortSignal;
}

/** Whether a step of the task may touch what was found for it. */
type StepRule = NonNullable<GhostRunOptions['allows']>;

/**
 * Asks the user about a task that they have not started themselves, and says what it would do. Null if they refuse. The
 * page may change while the task runs, and a script could make use of that. So the user is asked again before anything
 * is touched that the first question did not name.
 */
export async function allowTask(
  driver: GhostWireDriver,
  script: GhostScript,
  { appId, locale, until }: TaskPlace,
): Promise<StepRule | null> {
  const words = await describeTask(driver, script, locale);
  if (!words) return null;
  const { lines, names } = words;
  // A task without such lines only looks at the page, so there is nothing to ask.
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
      title: interpolate(texts.linkTask, { app: nameInText(await runningAppName(appId)) }),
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

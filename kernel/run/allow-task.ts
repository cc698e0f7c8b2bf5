import { runningAppName } from '@/kernel/apps/active-run-context';
import type { GhostWireDriver } from '@/kernel/ghost/run/run-types';
import type { GhostScript } from '@/kernel/ghost/script/script-types';
import { APP_CONSENT_TEXTS } from '@/kernel/i18n/modules/app-consent/en';
import { textsNow } from '@/kernel/i18n/texts';
import { interpolate } from '@/kernel/i18n/translate';
import { askUser } from '@/kernel/ui/modals/ask-user';
import { describeTask } from './describe-task';

interface TaskPlace {
  appId: string;
  locale: string;
  /** Takes the question back. */
  until: AbortSignal;
}

/** Whether the user lets a task begin that he has not asked for. He is told what it would do, and where. */
export async function allowTask(
  driver: GhostWireDriver,
  script: GhostScript,
  { appId, locale, until }: TaskPlace,
): Promise<boolean> {
  const lines = await describeTask(driver, script, locale);
  if (!lines) return false;
  // It only looks.
  if (lines.length === 0) return true;
  const texts = textsNow(APP_CONSENT_TEXTS);
  const answer = await askUser({
    title: interpolate(texts.linkTask, { app: runningAppName(appId) }),
    body: lines.map((line) => `• ${line}`).join('\n'),
    answers: [
      { label: texts.allow, value: true, look: 'primary' },
      { label: texts.deny, value: false },
    ],
    until,
  });
  return answer === true;
}

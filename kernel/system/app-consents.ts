import { runningAppName } from '@/kernel/apps/active-run-context';
import { isRunInFront } from '@/kernel/apps/run-in-front';
import { isTrialAppId, TRIAL_APP_ID } from '@/kernel/env/app-id';
import { RUN_SCREEN_TEXTS } from '@/kernel/i18n/english/run-screen';
import { nameInText } from '@/kernel/i18n/name-in-text';
import { textsNow } from '@/kernel/i18n/texts';
import { interpolate } from '@/kernel/i18n/translate';
import type { JsonRecord } from '@/kernel/net/values';
import { stageIsFree } from '@/kernel/stage/stage';
import { createKeptRecord } from '@/kernel/workspace/kept-record';
import { askForPage } from './ask-for-page';
import type { CapabilityContext, ConsentKind, SystemCapability } from './capability-types';
import { createRunKeeper } from './run-keeper';

const PERMISSIONS: readonly string[] = [
  'camera',
  'microphone',
  'location',
  'notifications',
] satisfies ConsentKind[];

/** What the account has allowed which app: "microphone app_a". */
const appConsents = createKeptRecord<readonly string[]>({
  prefix: 'orvanta.apps.consents',
  empty: [],
  parse: (stored) => (Array.isArray(stored) ? stored.filter((it) => typeof it === 'string') : null),
});

/** What the user has answered during this run. A "no" counts until the run ends, so that a page can't keep asking. */
const answers = createRunKeeper((_given: Map<ConsentKind, Promise<boolean>>) => undefined);

/**
 * Whether the app may use the capability. The phone has only asked whether Orvanta as a whole may use the microphone,
 * for example, and nothing has asked about credits. So a page that others have made needs the user's consent, once for
 * each kind.
 */
export async function ensureConsents(
  { permissions = [], permissionOf, uses, usesOf, needsFront, interrupts }: SystemCapability,
  payload: JsonRecord,
  context: CapabilityContext,
): Promise<boolean> {
  const wanted = permissionOf ? [permissionOf(payload)] : permissions;
  const use = uses ?? usesOf?.(payload);
  // If another screen covers the page, the user can't see which app is asking.
  const isForFront = needsFront || interrupts || wanted.length > 0 || use;
  if (isForFront && !isRunInFront(context.appId ?? TRIAL_APP_ID)) return false;
  // It would take the sheet away, and get what its user is typing there. Tested only before the consent is asked for:
  // that question comes to a free stage itself, and may not have left it when it is answered.
  if (interrupts === true && !stageIsFree()) return false;
  const kinds = [...wanted.filter((kind) => PERMISSIONS.includes(kind)), use];
  for (const kind of kinds as (ConsentKind | undefined)[]) {
    if (kind && !(await isAllowed(kind, context))) return false;
  }
  return true;
}

function isAllowed(kind: ConsentKind, context: CapabilityContext): Promise<boolean> {
  const given = answers.get(context) ?? new Map<ConsentKind, Promise<boolean>>();
  const known = given.get(kind);
  if (known) return known;
  const answer = decide(kind, context);
  answers.set(context, given.set(kind, answer));
  return answer;
}

async function decide(kind: ConsentKind, context: CapabilityContext): Promise<boolean> {
  const { appId = TRIAL_APP_ID } = context;
  const entry = `${kind} ${appId}`;
  // A page that belongs to no app may be replaced by another at any time, so consent to it is not remembered.
  const isOneApp = !isTrialAppId(appId);
  if (isOneApp && (await appConsents.load()).includes(entry)) return true;
  // A reminder shows long after its page is closed, so it must name the app that it comes from.
  if (!isOneApp && kind === 'notifications') return false;
  const app = await runningAppName(appId);
  // Another screen covers the app by now, so the user couldn't tell which app is asking. It may ask again later.
  if (!isRunInFront(appId)) {
    answers.get(context)?.delete(kind);
    return false;
  }
  const texts = textsNow(RUN_SCREEN_TEXTS).consent;
  const isGiven = await askForPage(
    {
      title: interpolate(texts[kind], { app: nameInText(app) }),
      body: isOneApp ? texts.onlyOnce : null,
      answers: [
        { label: texts.allow, value: true, look: 'primary' },
        { label: texts.deny, value: false },
      ],
    },
    context,
  );
  // It may have waited for a sheet to close, and never been seen.
  if (isGiven === null && !isRunInFront(appId)) answers.get(context)?.delete(kind);
  if (isGiven && isOneApp) {
    await appConsents.change((known) => (known.includes(entry) ? null : [...known, entry]), {
      tellUser: false,
    });
  }
  return isGiven === true;
}

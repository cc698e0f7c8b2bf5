import { runningAppName } from '@/kernel/apps/active-run-context';
import { isRunInFront } from '@/kernel/apps/run-in-front';
import { isTrialAppId, TRIAL_APP_ID } from '@/kernel/env/app-id';
import { RUN_SCREEN_TEXTS } from '@/kernel/i18n/english/run-screen';
import { textsNow } from '@/kernel/i18n/texts';
import { interpolate } from '@/kernel/i18n/translate';
import type { JsonRecord } from '@/kernel/net/values';
import { askUser } from '@/kernel/ui/modals/ask-user';
import { createKeptRecord } from '@/kernel/workspace/kept-record';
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

/** The user's answers to this very run, also his no: a page that goes on asking is not heard again. */
const answers = createRunKeeper((_given: Map<ConsentKind, Promise<boolean>>) => undefined);

/**
 * Whether the app may use the capability. The phone has asked its user about Orvanta as a whole, and whose credits they
 * are nobody asks: so a page that others have made needs a yes of its own, once for each kind.
 */
export async function ensureConsents(
  { permissions = [], permissionOf, uses, usesOf, needsFront }: SystemCapability,
  payload: JsonRecord,
  context: CapabilityContext,
): Promise<boolean> {
  const wanted = permissionOf ? [permissionOf(payload)] : permissions;
  const use = uses ?? usesOf?.(payload);
  // Below another screen its user neither sees it nor can tell who speaks.
  const isForFront = needsFront || wanted.length > 0 || use;
  if (isForFront && !isRunInFront(context.appId ?? TRIAL_APP_ID)) return false;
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
  const { appId = TRIAL_APP_ID, registerCleanup } = context;
  const entry = `${kind} ${appId}`;
  // Whoever serves a page of no app may put another there at any time.
  const isOneApp = !isTrialAppId(appId);
  if (isOneApp && (await appConsents.load()).includes(entry)) return true;
  // What rings long after its page is gone must be some app's.
  if (!isOneApp && kind === 'notifications') return false;
  const app = await runningAppName(appId);
  // Nobody could tell which app asks.
  if (!isRunInFront(appId)) {
    answers.get(context)?.delete(kind);
    return false;
  }
  const run = new AbortController();
  registerCleanup(() => run.abort());
  const texts = textsNow(RUN_SCREEN_TEXTS).consent;
  const isGiven = await askUser({
    title: interpolate(texts[kind], { app }),
    body: isOneApp ? texts.onlyOnce : null,
    answers: [
      { label: texts.allow, value: true, look: 'primary' },
      { label: texts.deny, value: false },
    ],
    isUncalled: true,
    until: run.signal,
  });
  if (isGiven && isOneApp) {
    await appConsents.change((known) => (known.includes(entry) ? null : [...known, entry]), {
      tellUser: false,
    });
  }
  return isGiven === true;
}

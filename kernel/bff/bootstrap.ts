/*
 * Fetches the app's live configuration and turns it into a checked record, or null if any required
 * field is wrong. Each accepted answer also sets the server clock. fetchBootstrap asks anew on
 * every call, shareBootstrap reuses a recent answer for the same language and account, and
 * askServerTime asks only while the server's time is unknown.
 */
import { activeLocale } from '@/kernel/i18n/active-locale';
import { optionalDisplayCopy } from '@/kernel/i18n/display-copy';
import { ask } from '@/kernel/net/ask';
import { unwrapKnown } from '@/kernel/net/envelope';
import { valueOr } from '@/kernel/net/result';
import { momentNow, noteServerTime } from '@/kernel/net/server-clock';
import { isRecord, type JsonRecord } from '@/kernel/net/values';
import { sessionIdentityKey } from '@/kernel/session/session-record';
import { isSignedInSettled } from '@/kernel/session/session-settle';
import { readSession } from '@/kernel/session/session-store';
import { msSince } from '@/kernel/signals/elapsed';
import { createSingleFlight } from '@/kernel/signals/single-flight';
import { type BootstrapParams, parseBootstrapParams } from './bootstrap-params';

export const BOOTSTRAP_PATH = '/api/v1/mobile/bootstrap';

const CLIENT_VERSION = '1.0.0';
/**
 * Written into every result; it is not read from the answer.
 */
const API_VERSION = 'mobile.v1';
const LONGEST_NAME = 128;
const SHARED_FOR_MS = 30_000;

interface BootstrapSession {
  state: 'authenticated' | 'anonymous';
  displayName?: string;
}

/**
 * Derived from the reader, so a feature added there appears in the type by itself.
 */
type BootstrapFeatures = ReturnType<typeof readFeatures>;

export interface MobileBootstrap {
  apiVersion: string;
  minimumClientVersion: string;
  recommendedClientVersion: string;
  maintenance: boolean;
  maintenanceMessageKey: string | null;
  configRevision: string;
  serverTime: string;
  session: BootstrapSession;
  features: BootstrapFeatures;
  params: BootstrapParams;
}

/** One request a call. Null means no live configuration: the caller keeps its built-in defaults. */
export function fetchBootstrap(): Promise<MobileBootstrap | null> {
  const query = { client_version: CLIENT_VERSION };
  return ask({ path: BOOTSTRAP_PATH, query }, (body) => {
    const bootstrap = readBootstrap(body);
    // Only an accepted answer may set the clock.
    if (bootstrap) noteServerTime(bootstrap.serverTime);
    return bootstrap;
  }).then(valueOr(null));
}

/** By the server's time an order is told from what was made earlier or later. Usually another request has told it by now. */
export async function askServerTime(): Promise<void> {
  if (momentNow().server === undefined) await fetchOnce();
}

/**
 * Separate from `shared` below: it neither reads nor fills that entry.
 */
const fetchOnce = createSingleFlight(fetchBootstrap);

/**
 * Holds the promise and not its result, so callers who come while the request still runs join it.
 * `at` is the moment of asking.
 */
let shared: { answer: Promise<MobileBootstrap | null>; asker: string; at: number } | null = null;

/** Several parts of the app need this at a start. They share one request. */
export async function shareBootstrap(): Promise<MobileBootstrap | null> {
  // The answer depends on the language and the account, so wait until it is known who is signed in.
  await isSignedInSettled();
  const asker = `${activeLocale()} ${sessionIdentityKey(readSession())}`;
  // From this check until `shared` is set there is no await, so two callers with the same key
  // cannot both start a request. A change of language or account misses here and replaces the
  // entry.
  if (shared?.asker === asker && msSince(shared.at) < SHARED_FOR_MS) return shared.answer;
  const answer = fetchBootstrap();
  const own = { answer, asker, at: Date.now() };
  shared = own;
  // A null answer is not kept, so the next caller asks again instead of waiting out the 30
  // seconds. The comparison with `own` matters when the language changed meanwhile: a late failure
  // of the old request must not clear the newer entry.
  void answer.then((bootstrap) => {
    if (!bootstrap && shared === own) shared = null;
  });
  return answer;
}

function readBootstrap(body: unknown): MobileBootstrap | null {
  // The two names let an answer without a wrapper be recognized as a bootstrap.
  const payload = unwrapKnown(body, ['minimum_client_version', 'minimumClientVersion']);
  if (!payload) return null;
  const minimumClientVersion = requiredText(payload, 'minimum_client_version');
  const recommendedClientVersion = requiredText(payload, 'recommended_client_version');
  const configRevision = requiredText(payload, 'config_revision');
  const serverTime = requiredText(payload, 'server_time');
  const { maintenance } = payload;
  // requiredText lets an empty text through; this check is what refuses it.
  if (!minimumClientVersion || !recommendedClientVersion || !configRevision || !serverTime) {
    return null;
  }
  // A text 'false' would count as true in a condition, so nothing but a real boolean is accepted.
  if (typeof maintenance !== 'boolean') return null;
  const messageKey = field(payload, 'maintenance_message_key');
  return {
    apiVersion: API_VERSION,
    minimumClientVersion,
    recommendedClientVersion,
    maintenance,
    maintenanceMessageKey: typeof messageKey === 'string' ? messageKey : null,
    configRevision,
    serverTime,
    session: readBootstrapSession(payload.session),
    features: readFeatures(isRecord(payload.features) ? payload.features : {}),
    params: parseBootstrapParams(payload.params),
  };
}

/** Reads a field by its snake_case name, or by its camelCase name if the first is missing altogether. */
function field(record: JsonRecord, name: string): unknown {
  // `in` asks whether the key exists, not whether it holds something: a null under `server_time`
  // is returned as null and `serverTime` is not tried.
  if (name in record) return record[name];
  return record[name.replace(/_([a-z])/g, (_, letter: string) => letter.toUpperCase())];
}

function requiredText(payload: JsonRecord, name: string): string | null {
  const value = field(payload, name);
  return typeof value === 'string' ? value : null;
}

function readBootstrapSession(session: unknown): BootstrapSession {
  if (!isRecord(session)) return { state: 'anonymous' };
  // The name is read whatever the state, so an anonymous session can carry one. It is left out
  // when there is none to show.
  const displayName = optionalDisplayCopy(field(session, 'display_name'), LONGEST_NAME);
  return {
    state: session.state === 'authenticated' ? 'authenticated' : 'anonymous',
    ...(displayName && { displayName }),
  };
}

function readFeatures(received: JsonRecord) {
  // Strictly true: 1, 'true' or a missing name all leave a feature off.
  const isOn = (name: string) => received[name] === true;
  return {
    createLab: isOn('createLab'),
    discoverShake: isOn('discoverShake'),
    payments: isOn('iap') || isOn('payments'),
    appStore: isOn('appStore'),
    earn: isOn('earn'),
    notificationsInbox: isOn('notificationsInbox'),
    creationService: isOn('creationService'),
    aiChatLlm: isOn('aiChatLlm'),
    aiChatIm: isOn('aiChatIm'),
    imInbox: isOn('imInbox'),
  };
}

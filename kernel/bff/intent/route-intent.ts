/*
 * Asks the platform what kind of work a request calls for, and checks the answer before anything
 * is begun on it. `routeIntent` sends the prompt through an HTTP client of its own, and
 * `readRoute` turns the unwrapped reply into an `IntentRoute` or refuses it. `isAutoIntent` then
 * judges whether that route is clear enough to act on. No state is kept between calls.
 */
import { getAppEnv } from '@/kernel/env/app-env';
import { activeLocale } from '@/kernel/i18n/active-locale';
import { rejectText } from '@/kernel/i18n/display-copy';
import { ask } from '@/kernel/net/ask';
import { parseMobileEnvelope } from '@/kernel/net/envelope';
import { createHttp } from '@/kernel/net/http-client';
import { valueOr } from '@/kernel/net/result';
import { asNumber, asText, isRecord } from '@/kernel/net/values';
import { renewSession } from '@/kernel/session/session-renewal';
import { sessionToken } from '@/kernel/session/session-store';
import { INTENT_BRANCHES, type IntentBranch } from './intent-branch';

/** What the platform takes a request for. */
export interface IntentRoute {
  /**
   * Null is a valid answer that names no branch; an unknown name refuses the whole route instead.
   */
  branch: IntentBranch | null;
  /** From 0 to 1. */
  confidence: number;
  candidates: { id: IntentBranch }[];
  /** What the request leaves open. */
  missing: string[];
  /** The request in the platform's words, or empty. */
  restated: string;
}

export const INTENT_ROUTE_PATH = '/v1/intent/route';

const LONGEST_PROMPT = 8000;
const LEAST_TIMEOUT_MS = 30_000;
const SURE = 0.8;

/** Null when the platform can't tell. Never fails. */
export async function routeIntent(text: string): Promise<IntentRoute | null> {
  const prompt = asText(text, { max: LONGEST_PROMPT });
  // Ends here without a request when no usable text is left.
  if (!prompt) return null;
  const { apiBaseUrl, timeoutMs } = getAppEnv();
  // The client is built for this call so that its timeout has a floor: a configured 10,000 ms
  // becomes 30,000, while 45,000 stays.
  const http = createHttp({
    baseUrl: apiBaseUrl,
    timeoutMs: Math.max(timeoutMs, LEAST_TIMEOUT_MS),
    getLocale: activeLocale,
    getToken: sessionToken,
    onUnauthorized: renewSession,
  });
  return ask({ path: INTENT_ROUTE_PATH, body: { prompt }, http }, (body) =>
    readRoute(parseMobileEnvelope(body)),
  ).then(valueOr(null));
}

/** Clear enough to begin without a question. */
export function isAutoIntent({ branch, confidence, candidates }: IntentRoute): boolean {
  // Exactly 0.8 is enough, but the branch must also lead the candidates: "music" at 0.9 with
  // "video" listed first is not clear enough.
  return branch !== null && confidence >= SURE && candidates[0]?.id === branch;
}

function readRoute(data: unknown): IntentRoute | null {
  // Both lists must be there, though they may be empty.
  if (!isRecord(data) || !Array.isArray(data.candidates) || !Array.isArray(data.missing)) {
    return null;
  }
  // `readBranch` gives undefined for an unknown name, which keeps it apart from the null of a
  // missing branch. The check below relies on that difference.
  const branch = data.branch == null ? null : readBranch(data.branch);
  const confidence = asNumber(data.confidence, { min: 0, max: 1 });
  const restated = readRestated(data.restated);
  // Compared with null and not by truthiness, since a confidence of 0 and an empty `restated` are
  // both valid.
  if (branch === undefined || confidence === null || restated === null) return null;
  // A candidate may be a bare name or a record with an `id`. Unknown ones are skipped here, and
  // repeats go before the cut to six: "Music", { id: 'music' } and "cooking" leave one candidate,
  // music.
  const named = data.candidates.flatMap(
    (entry) => readBranch(isRecord(entry) ? entry.id : entry) ?? [],
  );
  return {
    branch,
    confidence,
    candidates: [...new Set(named)].slice(0, 6).map((id) => ({ id })),
    missing: [...new Set(data.missing.flatMap((item) => rejectText(item, 80) ?? []))].slice(0, 8),
    restated,
  };
}

/**
 * Case and outer blanks do not matter, so " Video " is read as "video".
 */
function readBranch(value: unknown): IntentBranch | undefined {
  const name = typeof value === 'string' ? value.trim().toLowerCase() : null;
  return INTENT_BRANCHES.find((branch) => branch === name);
}

/**
 * Blank text becomes an empty string, which the route accepts; null, for anything but text or for
 * what `rejectText` turns down, refuses the route.
 */
function readRestated(value: unknown): string | null {
  if (typeof value !== 'string') return null;
  return value.trim() === '' ? '' : rejectText(value, 400);
}

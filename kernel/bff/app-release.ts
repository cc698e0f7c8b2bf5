/*
 * Asks the platform for its newest version and judges whether the running app should be updated.
 * The same version goes into the query and into the comparison, which happens here and not on the
 * server.
 */
import { ask } from '@/kernel/net/ask';
import { parseMobileEnvelope } from '@/kernel/net/envelope';
import { listOf, textOf } from '@/kernel/net/fields';
import { valueOr } from '@/kernel/net/result';
import { asText } from '@/kernel/net/values';
import { appVersion } from '@/kernel/platform/app-build';
import { isNewerVersion } from './newer-version';

export const APP_RELEASE_PATH = '/api/v1/mobile/app/release';

/**
 * A text over its limit is dropped whole, not shortened.
 */
const LONGEST_VERSION = 32;
const LONGEST_NOTE = 120;
const MOST_NOTES = 6;
const LONGEST_ANNOUNCEMENT = 160;

export interface AppRelease {
  latest: string;
  /** The oldest that the platform still serves. */
  minimum: string;
  notes: string[];
  announcement: string | null;
  update: 'recommended' | 'none';
}

/** What the platform says of new versions; null when it says nothing. */
export function fetchAppRelease(): Promise<AppRelease | null> {
  const version = appVersion();
  const query = { platform: 'android', version };
  return ask({ path: APP_RELEASE_PATH, query }, (body) => readAppRelease(body, version)).then(
    valueOr(null),
  );
}

/**
 * Kept apart from the request so that it can be run on a plain body. Without a usable `latest` the
 * whole answer is null; other fields fall back one by one. An unknown own version gives 'none', as
 * there is nothing to compare.
 */
export function readAppRelease(body: unknown, version: string | null): AppRelease | null {
  const payload = parseMobileEnvelope(body);
  const latest = textOf(payload, 'latest', { max: LONGEST_VERSION });
  if (latest === null) return null;
  const note = (value: unknown) => asText(value, { max: LONGEST_NOTE });
  return {
    latest,
    minimum: textOf(payload, 'minimum', { max: LONGEST_VERSION }) ?? latest,
    notes: listOf(payload, 'notes', note, { max: MOST_NOTES }) ?? [],
    announcement: textOf(payload, 'announcement', { max: LONGEST_ANNOUNCEMENT }),
    update: version !== null && isNewerVersion(latest, version) ? 'recommended' : 'none',
  };
}

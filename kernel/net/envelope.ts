import { errorIn } from './http-result';
import { hasAnyKey, isRecord, type JsonRecord } from './values';

// The backend wraps what it answers, and its services differ in how. Every rule gives null for an answer that says
// of itself that it failed.

/** The backend's wrapper of an answer. @public */
export interface MobileEnvelope {
  ok?: boolean;
  success?: boolean;
  data?: unknown;
}

/** Whether a record says that it failed: any `ok` but an exact true does. */
export function isDeniedClaim(record: JsonRecord): boolean {
  return ('ok' in record && record.ok !== true) || record.success === false;
}

/** The milder test: only an exact false counts as a failure. */
export function isFailure(value: unknown): boolean {
  return isRecord(value) && (value.ok === false || value.success === false);
}

/** The reason that an answer gives for its no, whatever its status; null for one that doesn't say no. */
export function refusalIn(body: unknown): string | null {
  const denied = [body, isRecord(body) ? body.data : null].find(isFailure);
  return denied === undefined ? null : errorIn(denied);
}

/** For most services. An `ok` without `data` carries nothing. */
export function parseMobileEnvelope(value: unknown): unknown {
  if (!isRecord(value)) return value ?? null;
  if (isDeniedClaim(value)) return null;
  if (!('data' in value)) return value.ok === true ? null : value;
  const { data } = value;
  return isRecord(data) && isDeniedClaim(data) ? null : (data ?? null);
}

/** For signing in and for receipts: `data` counts wherever it stands, and is not asked whether it failed. */
export function unwrapEnvelope(value: unknown): unknown {
  if (!isRecord(value)) return value;
  if (isFailure(value)) return null;
  return 'data' in value ? value.data : value;
}

/** For configurations: they may come as a bare list, or beside an `ok` that is neither true nor false. */
export function unwrapConfiguration(value: unknown): unknown {
  if (!isRecord(value)) return value;
  if (isFailure(value)) return null;
  return 'data' in value && (value.ok === true || !('ok' in value)) ? value.data : value;
}

/** For credits and profiles: like a configuration, but only a record counts, and it must not say that it failed. */
export function unwrapBody(
  body: unknown,
  isRefused: (record: JsonRecord) => boolean = isFailure,
): JsonRecord | null {
  const accept = (value: unknown) => (isRecord(value) && !isRefused(value) ? value : null);
  return accept(body) && accept(unwrapConfiguration(body));
}

/** What an answer carries. An empty answer is not the same as a refusal. */
type Payload = { state: 'empty' } | { state: 'refused' } | { state: 'held'; data: unknown };

/** For the app catalog, and the sessions of its apps. */
export function unwrapData(body: unknown): Payload {
  if (body === null || body === undefined || body === '') return { state: 'empty' };
  if (!isRecord(body) || isFailure(body)) return { state: 'refused' };
  if (!('data' in body)) return { state: 'held', data: body };
  const { data } = body;
  if (('ok' in body && body.ok !== true) || isFailure(data)) return { state: 'refused' };
  return data === null || data === '' ? { state: 'empty' } : { state: 'held', data };
}

/** For the membership, and a profile that was saved: a `data` that is no record is ignored. */
export function unwrapRecord(body: unknown): JsonRecord | null {
  if (!isRecord(body) || isFailure(body)) return null;
  if (!isRecord(body.data)) return body;
  return isFailure(body.data) ? null : body.data;
}

/** For the bootstrap: an answer without a wrapper is recognized by its keys. */
export function unwrapKnown(body: unknown, keys: readonly string[]): JsonRecord | null {
  if (!isRecord(body) || isFailure(body)) return null;
  if (!('data' in body)) return hasAnyKey(body, keys) ? body : null;
  if (isDeniedClaim(body) || !isRecord(body.data) || isFailure(body.data)) return null;
  return body.data;
}

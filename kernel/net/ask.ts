import { isSessionSettled, isSignedInSettled } from '@/kernel/session/session-settle';
import { sessionRefreshToken } from '@/kernel/session/session-store';
import { createBffHttp } from './bff';
import { refusalIn } from './envelope';
import type { HttpOptions } from './http-attempt';
import type { HttpClient } from './http-client';
import type { HttpFailure, HttpResult, HttpSuccess } from './http-result';
import type { FailureReason, Result } from './result';

export interface Call extends HttpOptions {
  /** Begins with "/"; anything else is a whole address. */
  path: string;
  /** What has no value is left out. */
  query?: Readonly<Record<string, string | number | null | undefined>>;
  /** Without it a call with a body is a "post", any other a "get". */
  method?: keyof HttpClient;
  /** Goes out as JSON; a form as it is. */
  body?: unknown;
  /** The client that sends the call, where it isn't the session's own: `createPlainBffHttp()`, `createHttp(…)`. */
  http?: HttpClient;
}

/**
 * Makes the value of what the server sent, wrapped as it came (`envelope.ts`). Null for what is not the answer to
 * the call. "Not modified" comes as null with the status 304.
 */
export type Reader<T> = (body: unknown, answer: HttpSuccess) => T | null;

/** The one way to ask a server. */
export async function ask<T>(call: string | Call, read: Reader<T>): Promise<Result<T>> {
  const request: Call = typeof call === 'string' ? { path: call } : call;
  const answer = await send(request);
  if (!answer.ok) {
    const { ok, ...rest } = answer;
    if (answer.status === 401 && !request.http && sessionRefreshToken() !== null) {
      // Only a new token could not be had just now. The user is still signed in, and the server's words about tokens
      // don't help.
      return { ok, failure: { reason: 'refused', ...rest, error: 'http' } };
    }
    return { ok, failure: { reason: reasonOf(answer), ...rest } };
  }
  const value = readSafely(answer, read);
  if (value !== null) return { ok: true, value };
  const { status, data } = answer;
  const error = refusalIn(data);
  return {
    ok: false,
    failure: { reason: error === null ? 'unreadable' : 'refused', status, error: error ?? 'http' },
  };
}

/** For what concerns an account: waits until it is known who the user is, and asks nothing for a guest. */
export async function askAsUser<T>(call: string | Call, read: Reader<T>): Promise<Result<T>> {
  if (await isSignedInSettled()) return ask(call, read);
  return { ok: false, failure: { reason: 'signed-out', status: 0, error: 'http' } };
}

async function send({ path, query, body, ...call }: Call): Promise<HttpResult> {
  // At a start it may not be known yet who is signed in, and the session's own client speaks for that user.
  if (!call.http && !isSessionSettled()) await isSignedInSettled();
  const { http = createBffHttp(), method = body === undefined ? 'get' : 'post', ...options } = call;
  const address = path + searchOf(query);
  return method === 'get' || method === 'delete'
    ? http[method](address, options)
    : http[method](address, body, options);
}

function searchOf(query: Call['query'] = {}): string {
  const params = new URLSearchParams();
  for (const [name, value] of Object.entries(query)) {
    if (value != null) params.set(name, String(value));
  }
  const search = params.toString();
  return search && `?${search}`;
}

function readSafely<T>(answer: HttpSuccess, read: Reader<T>): T | null {
  try {
    return read(answer.data, answer);
  } catch {
    return null;
  }
}

function reasonOf({ status, transport }: HttpFailure): FailureReason {
  if (transport === 'cancelled') return 'cancelled';
  if (status === 0) return 'offline';
  return status === 401 ? 'signed-out' : 'refused';
}

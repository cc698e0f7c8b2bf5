import { msSince } from '@/kernel/signals/elapsed';
import {
  attemptCall,
  type HttpCall,
  type HttpIdentity,
  type HttpMethod,
  type HttpOptions,
} from './http-attempt';
import { askInTurn, isAnswer } from './http-fallback';
import { type HttpResult, noAnswer } from './http-result';

const FALLBACK_PREFERRED_MS = 60_000;

export interface HttpConfig extends HttpIdentity {
  baseUrl: string;
  /** A second address of the same backend, asked when the first is slow or silent. */
  fallbackBaseUrl?: string;
  /** Shared by several clients, so that a write goes first to the address that has just answered a read. */
  preference?: BasePreference;
  /** Runs after a 401 with the token that was refused; true sends the request once more. */
  onUnauthorized?: (refusedToken: string | null) => Promise<boolean>;
}

export interface BasePreference {
  /** When the second address answered in place of the first: for a while it is asked first. */
  fallbackAt: number | null;
}

/** Never throws: a failure is a result. */
export interface HttpClient {
  get(path: string, options?: HttpOptions): Promise<HttpResult>;
  delete(path: string, options?: HttpOptions): Promise<HttpResult>;
  post(path: string, body?: unknown, options?: HttpOptions): Promise<HttpResult>;
  put(path: string, body?: unknown, options?: HttpOptions): Promise<HttpResult>;
  patch(path: string, body?: unknown, options?: HttpOptions): Promise<HttpResult>;
}

export function createHttp(config: HttpConfig): HttpClient {
  const { baseUrl, fallbackBaseUrl, onUnauthorized, preference = { fallbackAt: null } } = config;

  function preferredBases(): [string, string | undefined] {
    const { fallbackAt } = preference;
    const isPreferred = fallbackAt !== null && msSince(fallbackAt) < FALLBACK_PREFERRED_MS;
    return fallbackBaseUrl && isPreferred
      ? [fallbackBaseUrl, baseUrl]
      : [baseUrl, fallbackBaseUrl || undefined];
  }

  async function ask(call: HttpCall, identity: HttpIdentity): Promise<HttpResult> {
    const [first, second] = preferredBases();
    const send = async (base: string) => ({
      baseUrl: base,
      result: await attemptCall(call, base, identity),
    });
    const reply = await askInTurn(call, send, first, second);
    if (reply.baseUrl === second && isAnswer(reply.result)) {
      preference.fallbackAt = second === fallbackBaseUrl ? Date.now() : null;
    }
    return reply.result;
  }

  async function request(call: HttpCall): Promise<HttpResult> {
    const token = config.getToken?.() ?? null;
    const userId = config.getUserId?.() ?? null;
    // Token and user are fixed for the whole call: somebody else may be signed in by the time the second address is
    // asked.
    const identity = { ...config, getToken: () => token, getUserId: () => userId };
    const result = await ask(call, identity);
    if (result.status !== 401 || !onUnauthorized) return result;
    if (call.options.signal?.aborted) return noAnswer('cancelled');
    if (!(await isRenewed(onUnauthorized, token))) return result;
    // One user's request never goes out again in the name of another, nor a guest's in that of an account.
    if ((config.getUserId?.() ?? null) !== userId) return result;
    return attemptCall(call, preferredBases()[0], config);
  }

  const withoutBody =
    (method: HttpMethod) =>
    (path: string, options: HttpOptions = {}) =>
      request({ method, path, options });
  const withBody =
    (method: HttpMethod) =>
    (path: string, body?: unknown, options: HttpOptions = {}) =>
      request({ method, path, body, options });

  return {
    get: withoutBody('GET'),
    delete: withoutBody('DELETE'),
    post: withBody('POST'),
    put: withBody('PUT'),
    patch: withBody('PATCH'),
  };
}

async function isRenewed(
  renew: NonNullable<HttpConfig['onUnauthorized']>,
  refusedToken: string | null,
): Promise<boolean> {
  try {
    return await renew(refusedToken);
  } catch {
    return false;
  }
}

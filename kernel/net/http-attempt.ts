import { buildHeaders } from './http-headers';
import {
  type HttpFailure,
  type HttpResult,
  type HttpTransport,
  noAnswer,
  readAnswer,
} from './http-result';

const DEFAULT_TIMEOUT_MS = 4_000;
/** Platforms refuse to finish larger requests after the app has gone. */
const LONGEST_KEEPALIVE_BODY = 57_344;

export type HttpMethod = 'GET' | 'DELETE' | 'POST' | 'PUT' | 'PATCH';

export interface HttpOptions {
  timeoutMs?: number;
  signal?: AbortSignal;
  headers?: Record<string, string | undefined>;
  /** For a request that is sent again: the server knows it by its first id. By default each attempt has another. */
  requestId?: string;
  /** Asks the platform to finish the request even if the app goes away. */
  keepalive?: boolean;
  /** For what carries a password or a refresh token: it goes to nobody else. */
  refusesRedirect?: boolean;
}

export interface HttpCall {
  method: HttpMethod;
  /** Begins with "/"; anything else is a whole address. */
  path: string;
  body?: unknown;
  options: HttpOptions;
}

export interface HttpIdentity {
  timeoutMs?: number;
  getLocale?: () => string;
  getToken?: () => string | null;
  getUserId?: () => string | null;
}

/** One request to one base. Resolves as soon as the time is up or the caller aborts, whatever it waits for. */
export async function attemptCall(
  call: HttpCall,
  baseUrl: string,
  identity: HttpIdentity,
): Promise<HttpResult> {
  const { signal, timeoutMs = identity.timeoutMs ?? DEFAULT_TIMEOUT_MS } = call.options;
  if (signal?.aborted) return noAnswer('cancelled');

  const controller = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  let cancel: (() => void) | undefined;
  const interruption = new Promise<HttpFailure>((resolve) => {
    const end = (transport: HttpTransport) => {
      resolve(noAnswer(transport));
      controller.abort();
    };
    cancel = () => end('cancelled');
    signal?.addEventListener('abort', cancel);
    timer = setTimeout(() => end('timeout'), timeoutMs);
  });
  const exchange = exchangeWith(call, baseUrl, identity, controller.signal);
  try {
    return await Promise.race([interruption, exchange.catch(() => noAnswer('network'))]);
  } finally {
    clearTimeout(timer);
    if (cancel) signal?.removeEventListener('abort', cancel);
  }
}

async function exchangeWith(
  { method, path, body, options }: HttpCall,
  baseUrl: string,
  { getLocale, getToken, getUserId }: HttpIdentity,
  signal: AbortSignal,
): Promise<HttpResult> {
  const isWhole = !path.startsWith('/');
  const url = isWhole ? path : baseUrl.replace(/\/+$/, '') + path;
  // Only the client's own backend may learn who the user is.
  const isOwn = !isWhole || new URL(url).origin === new URL(baseUrl).origin;
  const isForm = body instanceof FormData;
  const json = body === undefined || isForm ? undefined : JSON.stringify(body);

  const response = await fetch(url, {
    method,
    headers: buildHeaders({
      extra: options.headers,
      requestId: options.requestId,
      sendsJson: json !== undefined,
      token: isOwn ? getToken?.() : null,
      userId: isOwn ? getUserId?.() : null,
      locale: getLocale?.(),
    }),
    body: isForm ? body : json,
    signal,
    // A cookie would outlive the sign-out.
    credentials: 'omit',
    ...(options.refusesRedirect && { redirect: 'error' }),
    keepalive:
      options.keepalive === true && !isForm && (json?.length ?? 0) <= LONGEST_KEEPALIVE_BODY,
  });
  return readAnswer(response.status, response.headers, await response.text());
}

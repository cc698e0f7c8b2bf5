import { getAppEnv } from '@/kernel/env/app-env';
import { ask } from '@/kernel/net/ask';
import { textOf } from '@/kernel/net/fields';
import { parseJson } from '@/kernel/net/parse-json';
import { isRecord, type JsonRecord } from '@/kernel/net/values';
import { registerCapability } from './capability-registry';
import type { CapabilityResult } from './capability-types';
import { isWebAddress } from './outside-address';

/** What any page may ask of the backend in the user's name. */
const API_REQUEST_PATH_PREFIXES = ['/public/v1/'];

/** To the backend any other is a "get". */
const METHODS = ['post', 'put', 'patch', 'delete'] as const;

export function registerApiRequestCapability(): void {
  registerCapability({
    id: 'system.api.request',
    tier: 0,
    label: '安全网络请求代理',
    // A request that changes something may start one of the platform's models, and that costs the user credits.
    usesOf: (payload) => {
      const isOutside = isWebAddress(textOf(payload, 'url') ?? '');
      return isOutside || methodOf(payload) === 'get' ? undefined : 'credits';
    },
    handler: (payload) => {
      const url = textOf(payload, 'url');
      if (!url) return { ok: false, reason: 'URL is required' };
      if (isWebAddress(url)) return askOutside(url, payload);
      const path = allowedPath(url);
      return path ? askBackend(path, payload) : { ok: false, reason: 'permission_denied' };
    },
  });
}

/** The path as the backend will read it, if pages may ask for it. */
function allowedPath(url: string): string | null {
  if (!url.startsWith('/')) return null;
  try {
    const { origin } = new URL(getAppEnv().apiBaseUrl);
    const asked = new URL(url, origin);
    // To us an encoded slash is an ordinary character, but a server behind the backend may decode it, and so leave the
    // allowed path.
    const climbs = decodeURIComponent(asked.pathname).split(/[\\/]/).includes('..');
    const isAllowed = API_REQUEST_PATH_PREFIXES.some((prefix) => asked.pathname.startsWith(prefix));
    return asked.origin === origin && isAllowed && !climbs ? asked.pathname + asked.search : null;
  } catch {
    return null;
  }
}

/** Sends the request with the user's session. Headers that the page wants to add are left out. */
async function askBackend(path: string, payload: JsonRecord): Promise<CapabilityResult> {
  const { body } = payload;
  const method = methodOf(payload);
  const result = await ask({ path, method, body }, (data, { status }) => ({
    ok: isSuccess(status),
    status,
    data,
  }));
  if (result.ok) return result.value;
  const { status, error } = result.failure;
  return { ok: false, status, reason: error };
}

function methodOf(payload: JsonRecord): 'get' | (typeof METHODS)[number] {
  const asked = askedMethod(payload).toLowerCase();
  return METHODS.find((name) => name === asked) ?? 'get';
}

function askedMethod(payload: JsonRecord): string {
  return textOf(payload, 'method')?.toUpperCase() ?? 'GET';
}

async function askOutside(url: string, payload: JsonRecord): Promise<CapabilityResult> {
  const { headers, body } = payload;
  const method = askedMethod(payload);
  const sent = new Headers(isRecord(headers) ? (headers as Record<string, string>) : {});
  const carries = body !== undefined && body !== null && method !== 'GET' && method !== 'HEAD';
  const isJson = carries && typeof body === 'object';
  if (isJson && !sent.has('Content-Type')) sent.set('Content-Type', 'application/json');
  const response = await fetch(url, {
    method,
    headers: sent,
    credentials: 'omit',
    ...(carries && { body: isJson ? JSON.stringify(body) : String(body) }),
  });
  const { status } = response;
  const text = await response.text().catch(() => '');
  const answersJson = response.headers.get('content-type')?.includes('application/json');
  return { ok: isSuccess(status), status, data: answersJson ? (parseJson(text) ?? null) : text };
}

function isSuccess(status: number): boolean {
  return status >= 200 && status < 300;
}

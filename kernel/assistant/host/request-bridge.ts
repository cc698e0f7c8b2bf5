import { parseUrl } from '@/kernel/env/url-host';
import { getBffBaseUrl } from '@/kernel/net/bff';
import { createRequestId } from '@/kernel/net/request-ids';
import { sessionToken } from '@/kernel/session/session-store';

/** Headers that name a user. They are removed, because only the token may say who is asking. */
const IDENTITY_HEADERS = ['x-user-id', 'x-userid', 'x-did', 'x-pdc-subject', 'x-subject-id'];

/** Asks the platform, or any other address, which then learns nothing of the account. */
export async function requestAsHost(address: string, init: RequestInit = {}): Promise<Response> {
  const target = address.trim();
  if (target === '') return new Response(null, { status: 400, statusText: 'Bad Request' });
  const base = getBffBaseUrl();
  const isWhole = /^https?:\/\//i.test(target);
  const url = isWhole ? target : `${base}/${target.replace(/^\//, '')}`;
  const headers = new Headers(init.headers);
  for (const name of IDENTITY_HEADERS) headers.delete(name);
  if (!headers.has('Accept')) headers.set('Accept', 'application/json');
  if (!headers.has('X-Request-Id')) headers.set('X-Request-Id', createRequestId());
  const token = sessionToken();
  if (token && !headers.has('Authorization') && isSameOrigin(url, base)) {
    headers.set('Authorization', `Bearer ${token}`);
  }
  return fetch(url, { ...init, headers, credentials: 'omit' });
}

function isSameOrigin(a: string, b: string): boolean {
  const origin = parseUrl(a)?.origin;
  return origin !== undefined && origin === parseUrl(b)?.origin;
}

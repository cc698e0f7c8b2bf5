import { getAppEnv } from '@/kernel/env/app-env';
import { activeLocale } from '@/kernel/i18n/active-locale';
import { renewSession } from '@/kernel/session/session-renewal';
import { sessionToken, sessionUserId } from '@/kernel/session/session-store';
import { type BasePreference, createHttp, type HttpClient, type HttpConfig } from './http-client';

const preference: BasePreference = { fallbackAt: null };

/** The client of every call to the backend. Make one when you call: it keeps the addresses of its day. */
export function createBffHttp(): HttpClient {
  return createHttp({ ...bffConfig(), onUnauthorized: renewSession });
}

/** For signing in: a 401 there is an answer, not a session to renew. */
export function createPlainBffHttp(): HttpClient {
  return createHttp(bffConfig());
}

export function getBffBaseUrl(): string {
  return getAppEnv().apiBaseUrl.replace(/\/+$/, '');
}

function bffConfig(): HttpConfig {
  const { apiBaseUrl, fallbackApiBaseUrl, timeoutMs } = getAppEnv();
  return {
    baseUrl: apiBaseUrl,
    fallbackBaseUrl: fallbackApiBaseUrl,
    timeoutMs,
    preference,
    getLocale: activeLocale,
    getToken: sessionToken,
    getUserId: sessionUserId,
  };
}

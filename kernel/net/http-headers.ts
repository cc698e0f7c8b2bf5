/*
 * Builds the headers of one request as a plain record. The caller's extras go in first, without
 * the names the client keeps for itself, and the client's own values follow. Language, token and
 * user leave a header only where there is a value.
 */
import { createRequestId, createTraceparent } from './request-ids';

const LANGUAGES: Record<string, string> = {
  zh: 'zh-CN,zh;q=0.9',
  'zh-Hant': 'zh-TW,zh-HK;q=0.9,zh;q=0.8',
  en: 'en-US,en;q=0.9',
  ja: 'ja-JP,ja;q=0.9',
  ko: 'ko-KR,ko;q=0.9',
  es: 'es-ES,es;q=0.9',
  fr: 'fr-FR,fr;q=0.9',
  de: 'de-DE,de;q=0.9',
  pt: 'pt-BR,pt;q=0.9',
  ar: 'ar-SA,ar;q=0.9',
};

/** The client writes these itself; a caller's are dropped. */
const OWN_HEADERS = new Set([
  'accept',
  'accept-language',
  'authorization',
  'content-type',
  'traceparent',
  'x-request-id',
  'x-user-id',
]);

interface HeaderSources {
  extra?: Record<string, unknown>;
  requestId?: string;
  sendsJson: boolean;
  token?: string | null;
  userId?: string | null;
  locale?: string;
}

export function buildHeaders({
  extra = {},
  requestId = createRequestId(),
  sendsJson,
  token,
  userId,
  locale,
}: HeaderSources): Record<string, string> {
  const headers: Record<string, string> = {};
  for (const [name, value] of Object.entries(extra)) {
    // Names are compared in lower case because the record would hold "authorization" and
    // "Authorization" as two entries.
    if (typeof value === 'string' && !OWN_HEADERS.has(name.toLowerCase())) headers[name] = value;
  }
  headers.Accept = 'application/json';
  headers['Accept-Encoding'] = 'gzip, br';
  headers.Connection = 'keep-alive';
  headers['X-Request-Id'] = requestId;
  headers.traceparent = createTraceparent();
  if (sendsJson) headers['Content-Type'] = 'application/json';
  if (token) headers.Authorization = `Bearer ${token}`;
  if (userId) headers['X-User-Id'] = userId;
  if (locale) headers['Accept-Language'] = acceptLanguage(locale);
  return headers;
}

export function acceptLanguage(locale: string): string {
  // Only an exact match uses the table: "en" gives "en-US,en;q=0.9", while "en-GB" is not listed
  // and becomes "en-GB,en;q=0.8".
  return LANGUAGES[locale] ?? `${locale},en;q=0.8`;
}

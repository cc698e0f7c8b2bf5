import { ask, type Call, type Reader } from '@/kernel/net/ask';
import { getBffBaseUrl } from '@/kernel/net/bff';
import { flagOf, recordOf } from '@/kernel/net/fields';
import { createHttp } from '@/kernel/net/http-client';
import type { Result } from '@/kernel/net/result';
import type { JsonRecord } from '@/kernel/net/values';

/** What an answer to one of the lab's calls carries. */
export function labData(answer: unknown): JsonRecord | null {
  return flagOf(answer, 'ok') ? recordOf(answer, 'data') : null;
}

/** For services that know no accounts: they don't hear who asks. */
export function askOpenly<T>(call: Omit<Call, 'http'>, read: Reader<T>): Promise<Result<T>> {
  return ask({ ...call, http: createHttp({ baseUrl: getBffBaseUrl() }) }, read);
}

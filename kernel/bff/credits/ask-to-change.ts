import { askAsUser, type Call, type Reader } from '@/kernel/net/ask';
import { isDeniedClaim, unwrapBody } from '@/kernel/net/envelope';
import type { Result } from '@/kernel/net/result';
import { isRecord, type JsonRecord } from '@/kernel/net/values';

/**
 * For calls that change something for an account. An empty answer is a yes, one that says "no" is none, whatever its
 * status. What can't be read at all, such as the sign-in page of a hotel, says neither: `paidOf` calls it unknown.
 */
export function askToChange<T>(call: Call, read: (told: JsonRecord) => T): Promise<Result<T>> {
  return askAsUser(call, readChange(read));
}

/** Reads such an answer, also for whoever asks in another way. */
export function readChange<T>(read: (told: JsonRecord) => T): Reader<T> {
  return (body) => {
    if (body == null || body === '') return read({});
    if (!isRecord(body)) return null;
    const isDenied = [body, body.data].some((told) => isRecord(told) && isDeniedClaim(told));
    return isDenied ? null : read(unwrapBody(body) ?? {});
  };
}

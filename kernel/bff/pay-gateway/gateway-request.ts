import { getAppEnv } from '@/kernel/env/app-env';
import { ask, type Call, type Reader } from '@/kernel/net/ask';
import { createHttp } from '@/kernel/net/http-client';
import type { Result } from '@/kernel/net/result';
import { renewSession } from '@/kernel/session/session-renewal';
import { isSignedInSettled } from '@/kernel/session/session-settle';
import { sessionToken, sessionUserId } from '@/kernel/session/session-store';

/** No answer, an unknown path, or a server that is too busy. In these cases the other address is tried. */
const PASSED_OVER = [0, 404, 503];

/**
 * The gateway stands behind the backend, or at an address of its own: the second is asked when the first does not
 * serve it. The same proof may reach it twice by that, and pays for one order all the same.
 */
export async function askGateway<T>(call: Call, read: Reader<T>): Promise<Result<T>> {
  await isSignedInSettled();
  const { apiBaseUrl, payGatewayUrl, payTenant, timeoutMs } = getAppEnv();
  const userId = sessionUserId();
  const headers = {
    'X-Pay-Tenant': payTenant || undefined,
    'X-Pay-User': userId ?? 'guest_device',
  };
  const askAt = (baseUrl: string) => {
    const http = createHttp({
      baseUrl,
      timeoutMs,
      getToken: sessionToken,
      getUserId: sessionUserId,
      onUnauthorized: renewSession,
    });
    return ask({ ...call, headers, http }, read);
  };
  const first = await askAt(apiBaseUrl);
  const other = payGatewayUrl && bare(payGatewayUrl) !== bare(apiBaseUrl) ? payGatewayUrl : null;
  if (first.ok || !other || !PASSED_OVER.includes(first.failure.status)) return first;
  // If the account has changed meanwhile, the first account's proof of payment must not be sent for the next one.
  return sessionUserId() === userId ? askAt(other) : first;
}

function bare(address: string): string {
  return address.replace(/\/+$/, '');
}

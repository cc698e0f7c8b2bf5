import { ask, type Reader } from '@/kernel/net/ask';
import { isRetryableStatus } from '@/kernel/net/result';
import { isRecord } from '@/kernel/net/values';
import { isSignedIn } from '@/kernel/session/session-settle';
import { sessionUserId } from '@/kernel/session/session-store';

/** The server's name for everybody, whatever tenant a page is told. */
const TENANT = 'tenant_default';

interface FoundState {
  /** What the app's page had saved, as it saved it. Null where there is nothing, and where it can't be had. */
  state: unknown;
  /** The server has said what it holds. */
  isCertain: boolean;
}

export async function fetchAppState(appId: string): Promise<FoundState> {
  const call = { path: pathOf(appId), query: { tenant_id: TENANT } };
  const result = await ask(call, readState);
  if (result.ok) return { state: result.value, isCertain: true };
  const { status } = result.failure;
  // A session that could not be renewed just now says nothing of what its account has.
  const isPutOff = isRetryableStatus(status) || (status === 401 && isSignedIn());
  return { state: null, isCertain: !isPutOff };
}

export async function saveAppState(appId: string, state: unknown): Promise<void> {
  const body = {
    tenant_id: TENANT,
    user_id: sessionUserId() ?? 'guest_anonymous',
    state_payload: state || {},
    client_updated_at: Date.now(),
  };
  await ask({ path: pathOf(appId), body }, () => true);
}

const readState: Reader<unknown> = (body, { status }) => {
  if (status !== 200 || !isRecord(body)) return null;
  return body.state || body.state_payload || (isRecord(body.data) ? body.data : null);
};

function pathOf(appId: string): string {
  return `/v1/creation/apps/${encodeURIComponent(appId)}/state`;
}

import { askAsUser, type Reader } from '@/kernel/net/ask';
import { parseJson } from '@/kernel/net/parse-json';
import type { Result } from '@/kernel/net/result';
import { isRecord } from '@/kernel/net/values';
import { sessionUserId } from '@/kernel/session/session-store';

/** The server expects this same value for every user, even if a page is told another tenant. */
const TENANT = 'tenant_default';

// The state that an app's page wants to be kept, as JSON. The server keeps only one state for all guests of an app, so
// they would read each other's data. A guest's state therefore stays on the device.

/** The value is null when the account holds nothing there, which is not the same as a failure to ask. */
export async function fetchAppState(appId: string): Promise<Result<{ value: string | null }>> {
  const call = { path: pathOf(appId), query: { tenant_id: TENANT } };
  const answer = await askAsUser(call, readState);
  const isNone = !answer.ok && answer.failure.status === 404;
  return isNone ? { ok: true, value: { value: null } } : answer;
}

/** Resolves to whether the account has it now. */
export async function saveAppState(appId: string, state: string | null): Promise<boolean> {
  const body = {
    tenant_id: TENANT,
    user_id: sessionUserId(),
    state_payload: parseJson(state) || {},
    client_updated_at: Date.now(),
  };
  return (await askAsUser({ path: pathOf(appId), body }, () => true)).ok;
}

const readState: Reader<{ value: string | null }> = (body, { status }) => {
  if (status !== 200 || body === '') return { value: null };
  if (!isRecord(body)) return null;
  const state = body.state || body.state_payload || (isRecord(body.data) ? body.data : null);
  return { value: state && JSON.stringify(state) };
};

function pathOf(appId: string): string {
  return `/v1/creation/apps/${encodeURIComponent(appId)}/state`;
}

import { ask, type Reader } from '@/kernel/net/ask';
import { valueOr } from '@/kernel/net/result';
import { isRecord } from '@/kernel/net/values';
import { sessionUserId } from '@/kernel/session/session-store';

/** The server's name for everybody, whatever tenant a page is told. */
const TENANT = 'tenant_default';

/** What the app's page had saved, as it saved it. Null where there is nothing, and where it can't be had. */
export function fetchAppState(appId: string): Promise<unknown> {
  return ask({ path: pathOf(appId), query: { tenant_id: TENANT } }, readState).then(valueOr(null));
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

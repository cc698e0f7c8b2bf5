import { hasPaymentKeys } from '@/kernel/bff/payment-keys';
import { askAsUser } from '@/kernel/net/ask';
import { isFailure } from '@/kernel/net/envelope';
import { listOf } from '@/kernel/net/fields';
import { type Result, valueOr } from '@/kernel/net/result';
import { isRecord } from '@/kernel/net/values';
import { type InboxItem, readInboxItem } from './inbox-item';

export const INBOX_PATH = '/v1/inbox';

const MOST_ITEMS = 50;

/** The messages in the server's order. A guest has none. */
export async function readInbox(): Promise<Result<InboxItem[]>> {
  const result = await askAsUser({ path: INBOX_PATH, query: { limit: MOST_ITEMS } }, readRows);
  const isGuest = !result.ok && result.failure.reason === 'signed-out' && !result.failure.status;
  return isGuest ? { ok: true, value: [] } : result;
}

/** Null for none, whatever the reason. @public */
export async function fetchInboxItems(): Promise<InboxItem[] | null> {
  const items = valueOr([])(await readInbox()) as InboxItem[];
  return items.length > 0 ? items : null;
}

function readRows(body: unknown): InboxItem[] | null {
  return listOf(listIn(body), [], readInboxItem, { max: MOST_ITEMS, unique: 'id' });
}

/** Its own rule: the list may lie several wrappers deep, and one payment key refuses whatever wraps it. */
function listIn(body: unknown): unknown[] | null {
  if (Array.isArray(body)) return body;
  if (!isRecord(body) || isFailure(body) || hasPaymentKeys(body)) return null;
  const wrapped = 'data' in body && (body.ok === true || !('ok' in body));
  const inner = wrapped ? listIn(body.data) : null;
  if (inner || (wrapped && body.ok === true)) return inner;
  return [body.items, body.notifications].find(Array.isArray) ?? null;
}

import type { InboxItem } from '@/kernel/bff/inbox/inbox-item';
import { readInbox } from '@/kernel/bff/inbox/read-inbox';
import { createAccountValue } from '@/kernel/session/account-value';
import { newestFirst } from './live-rows';

export type InboxRows = readonly InboxItem[];

/** The account's messages. A guest has a sample, which the screens make in their language. */
export const inboxStore = createAccountValue<InboxRows | 'sample'>({
  async read() {
    const result = await readInbox();
    return result.ok ? { ok: true, value: newestFirst(result.value) } : result;
  },
  guest: 'sample',
  rereadAfterMs: 30_000,
  everyMs: 300_000,
});

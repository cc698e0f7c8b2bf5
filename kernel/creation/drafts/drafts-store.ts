import type { CreationDraft } from '@/kernel/bff/creation/draft-record';
import { readCreationDrafts } from '@/kernel/bff/creation/drafts-api';
import { createAccountValue } from '@/kernel/session/account-value';

/** The drafts of the account. A read that fails leaves them as they were. */
export const createDrafts = createAccountValue<readonly CreationDraft[]>({
  read: readCreationDrafts,
  guest: [],
  rereadAfterMs: 60_000,
});

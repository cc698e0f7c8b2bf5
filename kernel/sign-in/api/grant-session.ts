import { createSignedInSession, type Session } from '@/kernel/session/session-record';
import { deleteKv } from '@/kernel/storage/kv-store';
import { bucketOfUser } from '@/kernel/workspace/bucket';
import { resetGuestCarry } from '@/kernel/workspace/guest-carry';
import { recordKey } from '@/kernel/workspace/stored-records';
import type { AuthGrant } from './auth-grant';

/** The session of a grant, not yet written. What was made as a guest may move into the account again. */
export function grantToSession({ accessToken, refreshToken, sessionId, user }: AuthGrant): Session {
  resetGuestCarry();
  // Whoever can sign in still has the account: that its deletion was asked for says nothing of this sign-in.
  void deleteKv(recordKey('orvanta.account.deletion', bucketOfUser(user.id)));
  return createSignedInSession(accessToken, user.id, { ...user, refreshToken, sessionId });
}

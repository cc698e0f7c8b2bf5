import { announceAccountLeaving } from '@/kernel/session/account-leaving';
import { abandonResumeAfterSignIn } from '@/kernel/session/resume-after-sign-in';
import { createGuestSession, type Session } from '@/kernel/session/session-record';
import { signOut } from '@/kernel/sign-in/api/auth-api';
import { deleteKv } from '@/kernel/storage/kv-store';
import { forgetChromeIntent } from '@/kernel/surfaces/chrome/chrome-intent';
import { workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { purgeAllGuestWorkspaceData } from '@/kernel/workspace/guest-purge';
import { recordKey } from '@/kernel/workspace/stored-records';

/** An account's copies of what the server holds: nobody else at this device should find them. */
const ACCOUNT_SNAPSHOTS = ['orvanta.today.works_snapshot', 'orvanta.today.deleted_works'] as const;

/**
 * Ends the session on the server and drops what the account leaves behind. It waits for nothing. The caller
 * writes the guest session that it gives; until then the session is still the ending one.
 */
export function endSession(): Session {
  // Sent first, while the request still names the session that ends.
  void signOut();
  // Then the stores, so that none of them writes back what is deleted next.
  announceAccountLeaving();
  void purgeAllGuestWorkspaceData().catch(() => undefined);
  const bucket = workspaceCacheBucket();
  for (const prefix of ACCOUNT_SNAPSHOTS) void deleteKv(recordKey(prefix, bucket));
  abandonResumeAfterSignIn();
  forgetChromeIntent();
  return createGuestSession();
}

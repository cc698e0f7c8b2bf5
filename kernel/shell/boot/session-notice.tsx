import { useEffect } from 'react';
import { textsNow } from '@/kernel/i18n/texts';
import { unansweredDeletions } from '@/kernel/profile/account/unanswered-deletion';
import { type CrossTabAccount, subscribeCrossTabAccount } from '@/kernel/session/account-watch';
import { subscribeSessionExpiry } from '@/kernel/session/session-renewal';
import { type SessionKept, subscribeSessionKept } from '@/kernel/session/session-store';
import { claimKeepEcho } from '@/kernel/storage/keep-echo';
import { isRoomForAuth, offerAuthAfterExpiry } from '@/kernel/surfaces/chrome/chrome-sheets';
import { showToast } from '@/kernel/ui/toast/show-toast';

/** Draws nothing. Tells the user when the session expired, was not kept by the device, or changed in another tab. */
export function SessionNotice() {
  useEffect(() => {
    const ends = [
      subscribeSessionExpiry(tellExpired),
      subscribeSessionKept(tellNotKept),
      subscribeCrossTabAccount(tellElsewhere),
    ];
    return () => {
      for (const end of ends) end();
    };
  }, []);
  return null;
}

async function tellExpired(): Promise<void> {
  // Asked at once: what was in front is closing with the account, and whoever was writing there is not to be interrupted.
  const isRoom = isRoomForAuth();
  // The account may be deleted: then its user is asked about that, and not to sign in.
  if ((await unansweredDeletions.load()).length > 0) return;
  showToast(texts().sessionExpired, { type: 'warning' });
  if (isRoom) offerAuthAfterExpiry();
}

function tellNotKept({ landed, kind }: SessionKept): void {
  if (!claimKeepEcho(landed)) return;
  const { signInNotKept, signOutNotKept } = texts();
  showToast(kind === 'signed-in' ? signInNotKept : signOutNotKept, { type: 'warning' });
}

function tellElsewhere(change: CrossTabAccount): void {
  const { signedInElsewhere, signedOutElsewhere, switchedElsewhere } = texts();
  if (change === 'switched') showToast(switchedElsewhere);
  else showToast(change === 'signed-in' ? signedInElsewhere : signedOutElsewhere);
}

function texts() {
  return textsNow().shell;
}

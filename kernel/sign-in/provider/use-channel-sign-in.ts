/*
 * Carries a press on a provider button to a landed session or to a notice on the form. The hook
 * turns a press away or starts a run, which marks the form as busy, waits for signInWithSocial and
 * sorts its result: a grant goes to the landing, a failure becomes a notice, a cancel stays silent
 * unless a session exists by then. Mounting the hook also picks up the note of an attempt that
 * ended outside this sheet.
 */
import { useEffect, useEffectEvent } from 'react';
import { hapticLight } from '@/kernel/platform/haptics';
import { readSession } from '@/kernel/session/session-store';
import { authFailureLine, authFailureMessage } from '@/kernel/sign-in/api/auth-failure-text';
import type { AuthCopy } from '@/kernel/sign-in/api/auth-rules';
import { asError } from '@/kernel/sign-in/form/auth-notice';
import type { AuthForm } from '@/kernel/sign-in/form/use-auth-form';
import {
  type LandGrant,
  unlessOvertaken,
  useGrantLanding,
} from '@/kernel/sign-in/form/use-grant-landing';
import { useSingleRun } from '@/kernel/sign-in/form/use-single-run';
import {
  parkChromeIntentForPageHop,
  releaseChromeIntentPageHop,
} from '@/kernel/surfaces/chrome/chrome-sheets';
import { parkHopReturn, releaseHopReturn } from '@/kernel/surfaces/links/hop-return';
import { isWiredChannel } from './auth-channels';
import { takeSocialReturn } from './social-attempt';
import { isSocialCancelled } from './social-redirect';
import { signInWithSocial } from './social-sign-in';

interface ChannelRun {
  form: AuthForm;
  copy: AuthCopy;
  land: LandGrant;
  onDone: () => void;
}

/** The action of the Google and Microsoft buttons. It also says what became of an attempt that left the sheet. */
export function useChannelSignIn(
  form: AuthForm,
  copy: AuthCopy,
  onDone: () => void,
): (channel: string) => void {
  const land = useGrantLanding(form, copy, onDone);
  const start = useSingleRun();

  // The effect below has no dependencies, so that it doesn't run again when form or copy changes;
  // the effect event still gives it their current values.
  const tellReturn = useEffectEvent(() => {
    const note = takeSocialReturn();
    // A note of another kind is taken as well, and shows nothing.
    if (note?.kind !== 'failed') return;
    form.showSubmitNotice(asError(authFailureMessage(note.failure, copy, 'channel')));
  });
  useEffect(() => tellReturn(), []);

  return (channel) => {
    if (form.busy || !isWiredChannel(channel)) return;
    start(() => signInThrough(channel, { form, copy, land: unlessOvertaken(land), onDone }));
  };
}

async function signInThrough(
  channel: string,
  { form, copy, land, onDone }: ChannelRun,
): Promise<void> {
  form.showSubmitNotice(null);
  form.beginWork({ kind: 'channel', channel });
  hapticLight();
  // Taken before the browser opens, so the time passed to authFailureLine includes the user's stay
  // at the provider's page.
  const startedAt = Date.now();
  parkChromeIntentForPageHop();
  parkHopReturn();
  try {
    const result = await signInWithSocial(channel);
    if (result.ok) {
      // onDone isn't called here, because the landing was given it; a second call would report one
      // sign-in twice.
      if (!land(result.value)) form.showSubmitNotice(asError(copy.failedChannelIncomplete));
    } else if (!isSocialCancelled(result)) {
      const line = authFailureLine(result.failure, copy, 'channel', Date.now() - startedAt);
      form.showSubmitNotice(asError(line));
    } else if (readSession().kind === 'signed-in') {
      // The attempt came back as a screen, which has landed it.
      onDone();
    }
  } finally {
    // In finally, so that a throw too releases what was parked and frees the form.
    releaseChromeIntentPageHop();
    releaseHopReturn();
    form.endWork();
  }
}

/*
 * Runs a sign-in through an outside channel and turns its outcome into a landed session, a notice
 * on the form, or silence. The returned handler filters presses and starts the run; the run marks
 * the form busy, parks what a page change would lose, waits for the result and undoes all of that
 * at the end. A separate effect on mount reports a failed attempt that comes back later.
 */
import { useEffect, useEffectEvent } from 'react';
import { hapticLight } from '@/kernel/platform/haptics';
import { readSession } from '@/kernel/session/session-store';
import {
  parkChromeIntentForPageHop,
  releaseChromeIntentPageHop,
} from '@/kernel/shell/chrome/chrome-sheets';
import { parkHopReturn, releaseHopReturn } from '@/kernel/shell/links/hop-return';
import { isWiredChannel } from './auth-channels';
import { authFailureLine, authFailureMessage } from './auth-failure-text';
import { asError } from './auth-notice';
import type { AuthCopy } from './auth-rules';
import { takeSocialReturn } from './social-attempt';
import { isSocialCancelled } from './social-redirect';
import { signInWithSocial } from './social-sign-in';
import type { AuthForm } from './use-auth-form';
import { type LandGrant, unlessOvertaken, useGrantLanding } from './use-grant-landing';
import { useSingleRun } from './use-single-run';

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

  // As an effect event it reads the current form and copy, although the effect below has no
  // dependencies and runs on mount only.
  const tellReturn = useEffectEvent(() => {
    const note = takeSocialReturn();
    if (note?.kind !== 'failed') return;
    form.showSubmitNotice(asError(authFailureMessage(note.failure, copy, 'channel')));
  });
  useEffect(() => tellReturn(), []);

  return (channel) => {
    // A press on a busy form, or for a channel that is not wired, is dropped without a notice.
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
  const startedAt = Date.now();
  parkChromeIntentForPageHop();
  parkHopReturn();
  try {
    const result = await signInWithSocial(channel);
    if (result.ok) {
      // An accepted sign-in can still fail to land; a false from the landing becomes a notice of
      // its own.
      if (!land(result.value)) form.showSubmitNotice(asError(copy.failedChannelIncomplete));
    } else if (!isSocialCancelled(result)) {
      // The time the attempt took goes into the choice of the line. A cancelled attempt gets no
      // line.
      const line = authFailureLine(result.failure, copy, 'channel', Date.now() - startedAt);
      form.showSubmitNotice(asError(line));
    } else if (readSession().kind === 'signed-in') {
      // The attempt came back as a screen, which has landed it.
      onDone();
    }
  } finally {
    // Runs on every outcome, also when the attempt throws, so the form does not stay busy and
    // nothing stays parked.
    releaseChromeIntentPageHop();
    releaseHopReturn();
    form.endWork();
  }
}

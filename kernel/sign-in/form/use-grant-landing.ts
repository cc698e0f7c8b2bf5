import { hapticSuccess } from '@/kernel/platform/haptics';
import type { Session } from '@/kernel/session/session-record';
import type { AuthGrant } from '@/kernel/sign-in/api/auth-grant';
import { type AuthCopy, isSubmittableEmail } from '@/kernel/sign-in/api/auth-rules';
import { provisionDidBehind } from '@/kernel/sign-in/api/did-account';
import { grantToSession } from '@/kernel/sign-in/api/grant-session';
import { KernelActionsContext, useKernelSlice } from '@/kernel/signals/kernel-contexts';
import { showToast } from '@/kernel/ui/toast/show-toast';
import type { AuthForm } from './use-auth-form';

/** What the server has just accepted. A sign-in with Google or Microsoft has none. */
interface AcceptedCredentials {
  account: string;
  password: string;
  signedUp: boolean;
}

/** Makes the grant the app's session. False when it holds none. */
export type LandGrant = (grant: AuthGrant, accepted?: AcceptedCredentials) => boolean;

let begun = 0;

/**
 * For the sign-in that begins now. It may outlive its sheet: once another has begun, its grant would put the user
 * into an account that they have turned away from.
 */
export function unlessOvertaken(land: LandGrant): LandGrant {
  begun += 1;
  const own = begun;
  return (...landing) => own === begun && land(...landing);
}

export function useGrantLanding(
  form: Pick<AuthForm, 'clearPassword'>,
  copy: AuthCopy,
  onDone: () => void,
): LandGrant {
  const { setSession } = useKernelSlice(KernelActionsContext);
  return (grant, accepted) => {
    const session = grantToSession(grant);
    if (session.kind !== 'signed-in') return false;
    setSession(session);
    if (accepted) provisionDid(session.email, accepted);
    form.clearPassword();
    hapticSuccess();
    showToast(accepted?.signedUp ? copy.signedUpToast : copy.signedInToast);
    onDone();
    return true;
  };
}

function provisionDid(
  granted: Extract<Session, { kind: 'signed-in' }>['email'],
  { account, password }: AcceptedCredentials,
): void {
  const email = granted ?? account;
  if (isSubmittableEmail(email)) provisionDidBehind(email, password);
}

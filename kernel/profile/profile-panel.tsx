import { useState } from 'react';
import { useSession, useSetSession } from '@/kernel/hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { endSession } from '@/kernel/sign-in/sign-out';
import { openAuth } from '@/kernel/surfaces/chrome/chrome-sheets';
import { EmptyScreen } from '@/kernel/surfaces/screens/empty-screen';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { AppConfirm } from '@/kernel/ui/modals/app-confirm';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { accountView } from './account-view';
import { useLiveProfile } from './live-profile';

/** The body of the profile sheet and of the profile tab: so far the way into an account, and out of it. */
export function KernelProfilePanel() {
  const copy = useTexts();
  const { auth } = copy;
  const { name, email, signedIn } = accountView(copy, useLiveProfile(), useSession());
  const setSession = useSetSession();
  const [asksToLeave, setAsksToLeave] = useState(false);

  function signOut() {
    setAsksToLeave(false);
    setSession(endSession());
    showToast(auth.signOutToast, { type: 'success' });
  }

  return (
    <>
      {signedIn ? (
        <EmptyScreen icon="person" title={email ?? name}>
          <AppButton variant="ghost" label={auth.signOut} onPress={() => setAsksToLeave(true)} />
        </EmptyScreen>
      ) : (
        <EmptyScreen icon="person" title={auth.entryTitle} body={auth.entryHint}>
          <AppButton label={auth.tabSignIn} onPress={() => openAuth()} />
        </EmptyScreen>
      )}
      <AppConfirm
        visible={asksToLeave}
        title={auth.signOut}
        body={auth.signOutBody}
        confirmLabel={auth.signOut}
        onConfirm={signOut}
        onClose={() => setAsksToLeave(false)}
      />
    </>
  );
}

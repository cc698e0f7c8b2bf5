import { useState } from 'react';
import { useSessionIdentityKey, useSetSession } from '@/kernel/hooks';
import { AUTH_TEXTS } from '@/kernel/i18n/english/auth';
import { useTexts } from '@/kernel/i18n/use-texts';
import { endSession } from '@/kernel/sign-in/sign-out';
import { useValue } from '@/kernel/signals/use-value';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { deleteAccount } from './account-deletion';
import { deletionRuns } from './unanswered-deletion';

export interface AccountDanger {
  /** What the user is being asked; null for nothing. */
  asked: 'sign-out' | 'delete' | null;
  ask(what: 'sign-out' | 'delete'): void;
  dismiss(): void;
  /** The user has said yes. */
  commit(): void;
  deleting: boolean;
}

/** It goes with the account that was asked: a yes must not end the next one. */
interface Question extends Pick<AccountDanger, 'asked'> {
  account: string;
}

/** The two ways out of an account. A reason against both, where there is one, is told instead. */
export function useAccountDanger(reason: string | null): AccountDanger {
  const auth = useTexts(AUTH_TEXTS);
  const setSession = useSetSession();
  const deleting = useValue(deletionRuns);
  const account = useSessionIdentityKey();
  const [question, setQuestion] = useState<Question | null>(null);
  const asked = question?.account === account ? question.asked : null;

  function signOut() {
    setSession(endSession());
    showToast(auth.signOutToast, { type: 'success' });
  }

  return {
    asked,
    ask: (what) => setQuestion({ account, asked: what }),
    dismiss: () => setQuestion(null),
    commit() {
      setQuestion(null);
      if (deleting || !asked) return;
      if (reason) showToast(reason, { type: 'warning' });
      else if (asked === 'delete') void deleteAccount();
      else signOut();
    },
    deleting,
  };
}

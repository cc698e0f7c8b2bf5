import type { ProfileMe } from '@/kernel/bff/profile';
import type { CopyTree } from '@/kernel/i18n/copy-types';
import { rejectText } from '@/kernel/i18n/display-copy';
import type { Session } from '@/kernel/session/session-record';

/** What every surface shows of the account. */
export interface AccountView {
  name: string;
  hint: string;
  email: string | null;
  avatarUrl: string | null;
  signedIn: boolean;
}

const LONGEST_NAME = 128;
const EMAIL = /^[^\s@]+@[^\s@.]+(\.[^\s@.]+)+$/;

export function accountView(
  { shell }: CopyTree,
  row: ProfileMe | null,
  session: Session,
): AccountView {
  const { identityName, identityHint } = shell;
  if (session.kind !== 'signed-in') {
    return {
      name: identityName,
      hint: identityHint,
      email: null,
      avatarUrl: null,
      signedIn: false,
    };
  }
  return {
    name:
      rejectText(row?.displayName ?? row?.username, LONGEST_NAME) ??
      rejectText(session.displayName ?? session.username, LONGEST_NAME) ??
      identityName,
    hint: rejectText(row?.bio, 2000) ?? identityHint,
    email: pickEmail(row?.email) ?? pickEmail(session.email),
    avatarUrl: row?.avatar_url ?? null,
    signedIn: true,
  };
}

export function accountDisplayName(
  copy: CopyTree,
  row: ProfileMe | null,
  session: Session,
): string {
  return accountView(copy, row, session).name;
}

function pickEmail(text: unknown): string | null {
  const email = rejectText(text, 320);
  return email && EMAIL.test(email) ? email : null;
}

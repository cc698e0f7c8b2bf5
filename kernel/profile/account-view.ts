import type { ProfileMe } from '@/kernel/bff/profile';
import { isEmail } from '@/kernel/bff/profile-rules';
import type { CopyTree } from '@/kernel/i18n/copy-types';
import { rejectText } from '@/kernel/i18n/display-copy';
import type { Session } from '@/kernel/session/session-record';
import { resolveEffectiveAvatar } from './avatar/avatar-image';

/** What every surface shows of the account. */
export interface AccountView {
  name: string;
  /** What an account says of itself; for a guest, what signing in brings. */
  hint: string;
  email: string | null;
  /** Null for the letter. */
  avatarUrl: string | null;
  signedIn: boolean;
}

const LONGEST_NAME = 128;

/** With the picture that was chosen on this device. Views take `useAccountView`. */
export function accountView(
  { shell }: CopyTree,
  row: ProfileMe | null,
  session: Session,
  customAvatar: string | null,
): AccountView {
  const { identityName, identityHint } = shell;
  if (session.kind !== 'signed-in') {
    return {
      name: identityName,
      hint: identityHint,
      email: null,
      avatarUrl: resolveEffectiveAvatar(customAvatar, null),
      signedIn: false,
    };
  }
  return {
    name:
      rejectText(row?.displayName ?? row?.username, LONGEST_NAME) ??
      rejectText(session.displayName ?? session.username, LONGEST_NAME) ??
      identityName,
    hint: rejectText(row?.bio, 2000) ?? '',
    email: pickEmail(row?.email) ?? pickEmail(session.email),
    avatarUrl: resolveEffectiveAvatar(customAvatar, row?.avatar_url ?? null),
    signedIn: true,
  };
}

export function accountDisplayName(
  copy: CopyTree,
  row: ProfileMe | null,
  session: Session,
): string {
  return accountView(copy, row, session, null).name;
}

function pickEmail(text: unknown): string | null {
  const email = rejectText(text, 320);
  return email && isEmail(email) ? email : null;
}

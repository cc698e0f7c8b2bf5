import { type Session, sameSession } from '@/kernel/session/session-record';
import { clearSession, readSession, writeSession } from '@/kernel/session/session-store';
import { type DevAccount, devAutoSignIn, readDevLoginPrefill } from './dev-settings';

const MOCK_TOKEN_START = 'tok_mock';
const TEST_USER_ID = 'usr_test';

let decided = false;

/** At start: drops a session of mock data, and in development signs the developer in when asked to. */
export async function maybeDevAutoSignIn(): Promise<Session> {
  const session = readSession();
  if (decided) return session;
  // Before the request, so that a second call never signs in again.
  decided = true;
  if (session.kind === 'signed-in' && !isMock(session.token, session.userId)) return session;
  if (!devAutoSignIn()) {
    if (session.kind === 'signed-in') clearSession();
    return readSession();
  }
  const account = readDevLoginPrefill();
  const granted = account && (await askForSession(account));
  // Unless the developer has been quicker, with another account.
  if (granted && sameSession(readSession(), session)) writeSession(granted);
  return readSession();
}

/** Its code comes when a developer asks for it: other starts do without. */
async function askForSession(account: DevAccount): Promise<Session | null> {
  const [{ signIn }, { grantToSession }] = await Promise.all([
    import('@/kernel/sign-in/api/auth-api'),
    import('@/kernel/sign-in/api/grant-session'),
  ]);
  const result = await signIn(account);
  return result.ok ? grantToSession(result.value) : null;
}

function isMock(token: string, userId: string): boolean {
  return token.startsWith(MOCK_TOKEN_START) || userId === TEST_USER_ID;
}

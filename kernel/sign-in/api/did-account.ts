/*
 * Gets a DID for an email and password by registering them, and by logging in with the same pair
 * when registering yields none. The background way starts from a signed-in session without a DID,
 * asks for one, and writes it back after checking the session again.
 */
import { ask } from '@/kernel/net/ask';
import { createPlainBffHttp } from '@/kernel/net/bff';
import { unwrapEnvelope } from '@/kernel/net/envelope';
import { textOf } from '@/kernel/net/fields';
import { valueOr } from '@/kernel/net/result';
import { readSession, writeSession } from '@/kernel/session/session-store';

const REGISTER_PATH = '/api/v1/did/auth/register';
const LOGIN_PATH = '/api/v1/did/auth/did-login';

/** The decentralised identity (DID) of an account, made when it has none yet. */
export async function provisionDidAccount(email: string, password: string): Promise<string | null> {
  const address = email.trim();
  if (!address || !password) return null;
  const [name] = address.split('@');
  return (
    (await postDid(REGISTER_PATH, { email: address, password, display_name: name })) ??
    (await postDid(LOGIN_PATH, { did: address, password }))
  );
}

/** Adds the identity to the present session once it is known. Nobody waits for it, and it may fail. */
export function provisionDidBehind(email: string, password: string): void {
  const userId = userWithoutDid();
  if (userId) void addDid(userId, email, password);
}

async function addDid(userId: string, email: string, password: string): Promise<void> {
  const did = await provisionDidAccount(email, password);
  const session = readSession();
  // The wait may have seen a sign-out, another user or a DID from elsewhere, and then the answer
  // is dropped. Spreading the session read after the wait keeps changes made during it.
  if (did && userWithoutDid() === userId && session.kind === 'signed-in') {
    writeSession({ ...session, did });
  }
}

function userWithoutDid(): string | null {
  const session = readSession();
  return session.kind === 'signed-in' && !session.did ? session.userId : null;
}

function postDid(path: string, body: object): Promise<string | null> {
  const readDid = (reply: unknown) => textOf(unwrapEnvelope(reply), 'did');
  const call = { http: createPlainBffHttp(), path, body, refusesRedirect: true };
  // Null for a failure is what lets `??` go on from registering to logging in.
  return ask(call, readDid).then(valueOr(null));
}

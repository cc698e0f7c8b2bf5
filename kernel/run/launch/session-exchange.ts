/*
 * Asks the backend for an exchange that ties the signed-in user to one app, one run and this
 * installation. The ids, the sign-in and the origin of the run host are checked in that order, and
 * where one of them fails nothing is sent and no installation is read or made. `readExchange` then
 * accepts an answer only as a whole, and `buildConsumeSource` later compares its address, path and
 * expiry with the run.
 */
import { getAppEnv } from '@/kernel/env/app-env';
import { isCatalogAppId } from '@/kernel/env/app-id';
import { ask } from '@/kernel/net/ask';
import { unwrapData } from '@/kernel/net/envelope';
import { textOf } from '@/kernel/net/fields';
import { valueOr } from '@/kernel/net/result';
import { isSignedInSettled } from '@/kernel/session/session-settle';
import { sessionUserId } from '@/kernel/session/session-store';
import { hostAudienceOrigin } from './host-audience';
import { readInstallation } from './installation';

/** A code that the run host accepts once, so that it never gets the user's token. */
export interface SessionExchange {
  exchangeId: string;
  proof: string;
  /** ISO 8601. */
  expiresAt: string;
  consumeUrl: string;
  runPath: string;
  installationKey: string;
}

export const SESSION_EXCHANGES_PATH = '/api/v1/mobile/session-exchanges';

const CLIENT_VERSION = '1.0.0';
/**
 * A handshake's id fits with 36 characters: `rti_` and 32 hex digits. A slash, as in `rti_/1234`,
 * does not.
 */
const INSTANCE_ID = /^[\w.:-]{8,128}$/;

/** Null for a guest, and whenever the backend gives none: the app then runs without a session. */
export async function createSessionExchange(
  appId: string,
  runtimeInstanceId: string,
): Promise<SessionExchange | null> {
  if (!isCatalogAppId(appId) || !INSTANCE_ID.test(runtimeInstanceId)) return null;
  if (!(await isSignedInSettled())) return null;
  const { runBaseUrl, allowedRunHosts } = getAppEnv();
  const hostAudience = hostAudienceOrigin(runBaseUrl, allowedRunHosts);
  const installation = hostAudience && (await readInstallation());
  if (!installation) return null;

  const { installationKey, deviceId } = installation;
  // Read after the waits above and with none before the request, so it names the account for which
  // the exchange is asked.
  const userId = sessionUserId();
  const body = {
    app_id: appId,
    installation_key: installationKey,
    host_audience: hostAudience,
    runtime_instance_id: runtimeInstanceId,
    device_id: deviceId,
    client_version: CLIENT_VERSION,
  };
  const exchange = await ask({ path: SESSION_EXCHANGES_PATH, body }, (answer) =>
    readExchange(answer, installationKey),
  ).then(valueOr(null));
  // If another account has signed in meanwhile, it must not get the first account's session.
  return sessionUserId() === userId ? exchange : null;
}

function readExchange(answer: unknown, installationKey: string): SessionExchange | null {
  const payload = unwrapData(answer);
  if (payload.state !== 'held') return null;
  const { data } = payload;
  // Either spelling will do, and a blank value counts as missing: with an empty `consume_url`,
  // `consumeUrl` is used.
  const exchangeId = textOf(data, ['exchange_id', 'exchangeId']);
  const proof = textOf(data, 'proof');
  const expiresAt = textOf(data, ['expires_at', 'expiresAt']);
  const consumeUrl = textOf(data, ['consume_url', 'consumeUrl']);
  const runPath = textOf(data, ['run_path', 'runPath']);
  if (!exchangeId || !proof || !expiresAt || !consumeUrl || !runPath) return null;
  // The key is the one that was sent, not one from the answer, so the form names the same
  // installation as the request.
  return { exchangeId, proof, expiresAt, consumeUrl, runPath, installationKey };
}

/*
 * Turns a session exchange and the handshake of a run into the form post that signs the page in on
 * the run host. The address is checked first, then the expiry, the app and the handshake, and the
 * first misfit gives null. The consume address from the exchange is only compared: the post goes
 * to the audience plus a fixed path.
 */
import { evaluateNavigation } from '@/kernel/apps/page/navigation-rule';
import { asTime } from '@/kernel/net/values';
import { isBare } from './host-audience';
import { isRuntimeHandshakeActive, type RuntimeHandshake } from './runtime-handshake';
import type { SessionExchange } from './session-exchange';

const HOST_SESSION_CONSUME_PATH = '/mobile/session/consume';

/** The form that signs the user in on the run host. The host takes the code in it and starts a session for the page. */
export interface ConsumeSource {
  uri: string;
  method: 'POST';
  headers: Record<string, string>;
  body: string;
}

/**
 * Tested on the raw text, because URL parsing resolves dot segments:
 * `/x/../mobile/session/consume` would pass the pathname check as `/mobile/session/consume`.
 */
const DOT_SEGMENT = /%2e|\/\.{1,2}(?:\/|$)/i;

/** Null unless everything fits: the proof must reach the run host alone, and for this very run. */
export function buildConsumeSource(
  exchange: SessionExchange,
  handshake: RuntimeHandshake,
  allowedHosts: readonly string[],
  hostAudience: string,
  now = Date.now(),
): ConsumeSource | null {
  const { exchangeId, proof, installationKey, consumeUrl } = exchange;
  const audience = hostAudience.trim();
  if (!audience || allowedHosts.length === 0) return null;
  const verdict = evaluateNavigation(consumeUrl, allowedHosts);
  if (!verdict.allowed || verdict.url.origin !== audience) return null;
  if (DOT_SEGMENT.test(consumeUrl.trim()) || !isBare(verdict.url)) return null;
  if (verdict.url.pathname !== HOST_SESSION_CONSUME_PATH) return null;

  const expiry = asTime(exchange.expiresAt);
  if (expiry === null || expiry <= now) return null;
  if (!exchangeId || !proof || !installationKey) return null;
  if (exchange.runPath !== `/run/${handshake.appId}`) return null;
  if (!isRuntimeHandshakeActive(handshake, now)) return null;

  const uri = audience + HOST_SESSION_CONSUME_PATH;
  const secrets = [proof, installationKey, exchangeId, handshake.challenge];
  // Secrets belong in the body, not in the address. A proof of `session` gives null, as the path
  // holds that word, and so would an empty challenge, because every string includes ''.
  if (secrets.some((secret) => uri.includes(secret))) return null;
  return {
    uri,
    method: 'POST',
    headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
    body: encodeForm({
      exchange_id: exchangeId,
      proof,
      installation_key: installationKey,
      protocol_version: handshake.protocolVersion,
      runtime_instance_id: handshake.runtimeInstanceId,
      challenge: handshake.challenge,
      app_id: handshake.appId,
    }),
  };
}

function encodeForm(fields: Readonly<Record<string, string>>): string {
  // Form encoding writes a space as `+`. A real plus is already `%2B` by then, so `ex 1+` becomes
  // `ex+1%2B`.
  return Object.entries(fields)
    .map(([name, value]) => `${name}=${encodeURIComponent(value).replaceAll('%20', '+')}`)
    .join('&');
}

import { DEMO_APP_ID, isPublicAppId } from '@/kernel/env/app-id';
import { randomHex } from '@/kernel/platform/random-hex';
import { RUNTIME_PROTOCOL_VERSION } from '@/kernel/run/runtime-protocol';

const RUNTIME_HANDSHAKE_TTL_MS = 60_000;

/** How the run host identifies one run of an app. Times are in milliseconds. */
export interface RuntimeHandshake {
  readonly protocolVersion: string;
  readonly runtimeInstanceId: string;
  readonly challenge: string;
  readonly appId: string;
  readonly issuedAt: number;
  readonly expiresAt: number;
}

/** A new one for each run; null where the id can be no app's. */
export function createRuntimeHandshake(
  appId: string,
  issuedAt = Date.now(),
): RuntimeHandshake | null {
  return isPublicAppId(appId) && Number.isFinite(issuedAt) ? handshakeFor(appId, issuedAt) : null;
}

/** For a page that belongs to no public app. */
export function createDemoHandshake(): RuntimeHandshake {
  return handshakeFor(DEMO_APP_ID, Date.now());
}

export function isRuntimeHandshakeActive(
  { protocolVersion, appId, issuedAt, expiresAt }: RuntimeHandshake,
  now = Date.now(),
): boolean {
  const isOurs = protocolVersion === RUNTIME_PROTOCOL_VERSION && isPublicAppId(appId);
  return isOurs && issuedAt <= now && now < expiresAt;
}

function handshakeFor(appId: string, issuedAt: number): RuntimeHandshake {
  return {
    protocolVersion: RUNTIME_PROTOCOL_VERSION,
    runtimeInstanceId: `rti_${randomHex(16)}`,
    challenge: `rtc_${randomHex(32)}`,
    appId,
    issuedAt,
    expiresAt: issuedAt + RUNTIME_HANDSHAKE_TTL_MS,
  };
}

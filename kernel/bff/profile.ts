/*
 * Asks for the signed-in user's profile and turns the answer into a ProfileMe, or into null when a
 * part of it is malformed. askProfileMe makes the request and hands over readProfile to read the
 * answer; fetchProfileMe is the same call without the reason for a failure. readProfile passes
 * isRefused along when it opens the answer.
 */
import { rejectIdentity } from '@/kernel/i18n/display-copy';
import { askAsUser } from '@/kernel/net/ask';
import { isFailure, unwrapBody } from '@/kernel/net/envelope';
import { firstOf, idOf } from '@/kernel/net/fields';
import { type Result, valueOr } from '@/kernel/net/result';
import { asTextOrWrong, type JsonRecord } from '@/kernel/net/values';

export const PROFILE_ME_PATH = '/api/v1/auth/me';

/** The signed-in user's profile as the server keeps it. */
export interface ProfileMe {
  id: string;
  username: string | null;
  displayName: string | null;
  email: string | null;
  bio: string | null;
  avatar_url: string | null;
}

const LONGEST_NAME = 128;
const ID = /^[A-Za-z0-9][\w.:-]{0,127}$/;
const ERROR_CODE = /^(PROFILE_|AUTH_|UNAUTHORIZED)/;
/** Fields that a profile never has. An answer with one of them is something else, and is refused. */
export const REFUSED_KEY =
  /^(token|access_token|refresh_token|id_token|bearer|authorization)$|wallet|payment|checkout|iap|sku|credits|billing|password|secret/i;

/** Null for a guest and whenever no whole profile came. @public */
export function fetchProfileMe(): Promise<ProfileMe | null> {
  return askProfileMe().then(valueOr(null));
}

export function askProfileMe(timeoutMs?: number): Promise<Result<ProfileMe>> {
  return askAsUser({ path: PROFILE_ME_PATH, timeoutMs }, readProfile);
}

export function readProfile(body: unknown): ProfileMe | null {
  const record = unwrapBody(body, isRefused);
  const text = (keys: string | string[], max: number) => asTextOrWrong(firstOf(record, keys), max);

  const id = idOf(record, 'id', { pattern: ID, fromNumber: true });
  const username = text(['username', 'userName'], LONGEST_NAME);
  const displayName = text(['display_name', 'displayName'], LONGEST_NAME);
  const email = text('email', 320);
  const bio = text('bio', 2000);
  const avatar = text(['avatar_url', 'avatarUrl'], 2048);
  // Undefined marks a field that came in an unusable form, and one is enough to give up the whole
  // profile. Null is only a field without a value.
  if (!id || [username, displayName, email, bio, avatar].includes(undefined)) return null;
  // From here on a bad value costs its own field alone: the name Guest becomes null and the rest
  // stays.
  return {
    id,
    username: rejectIdentity(username, LONGEST_NAME),
    displayName: rejectIdentity(displayName, LONGEST_NAME),
    email: email ?? null,
    bio: bio ?? null,
    avatar_url: avatar && /^https?:\/\//i.test(avatar) ? avatar : null,
  };
}

function isRefused(record: JsonRecord): boolean {
  const { code } = record;
  const isError = typeof code === 'string' && ERROR_CODE.test(code);
  // Only top-level keys are tested. Token names must match in full, but words such as wallet count
  // anywhere in a key: walletId is refused, token_count is not.
  return isFailure(record) || isError || Object.keys(record).some((key) => REFUSED_KEY.test(key));
}

import { rejectIdentity } from '@/kernel/i18n/display-copy';
import { createBffHttp } from '@/kernel/net/bff';
import { isRecord } from '@/kernel/net/envelope';
import { isSignedInSettled } from '@/kernel/session/session-settle';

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

type Answer = Record<string, unknown>;

const LONGEST_NAME = 128;
const ID = /^[A-Za-z0-9][\w.:-]{0,127}$/;
const ERROR_CODE = /^(PROFILE_|AUTH_|UNAUTHORIZED)/;
/** An answer that carries any of these is not the one that was asked for. */
const REFUSED_KEY =
  /^(token|access_token|refresh_token|id_token|bearer|authorization)$|wallet|payment|checkout|iap|sku|credits|billing|password|secret/i;

/** Null for a guest and whenever no whole profile came. Never fails. */
export async function fetchProfileMe(): Promise<ProfileMe | null> {
  if (!(await isSignedInSettled())) return null;
  const result = await createBffHttp().get(PROFILE_ME_PATH);
  return result.ok ? parseProfile(result.data) : null;
}

export function parseProfile(answer: unknown): ProfileMe | null {
  if (!isAccepted(answer)) return null;
  const isWrapped = 'data' in answer && (answer.ok === true || !('ok' in answer));
  const record = isWrapped ? answer.data : answer;
  if (!isAccepted(record)) return null;

  const id = readId(record.id);
  const username = readText(record.username ?? record.userName, LONGEST_NAME);
  const displayName = readText(record.display_name ?? record.displayName, LONGEST_NAME);
  const email = readText(record.email, 320);
  const bio = readText(record.bio, 2000);
  const avatar = readText(record.avatar_url ?? record.avatarUrl, 2048);
  const fields = [id ?? undefined, username, displayName, email, bio, avatar];
  if (fields.includes(undefined)) return null;
  return {
    id: id as string,
    username: rejectIdentity(username, LONGEST_NAME),
    displayName: rejectIdentity(displayName, LONGEST_NAME),
    email: email ?? null,
    bio: bio ?? null,
    avatar_url: avatar && /^https?:\/\//i.test(avatar) ? avatar : null,
  };
}

function isAccepted(value: unknown): value is Answer {
  if (!isRecord(value) || value.ok === false || value.success === false) return false;
  if (typeof value.code === 'string' && ERROR_CODE.test(value.code)) return false;
  return !Object.keys(value).some((key) => REFUSED_KEY.test(key));
}

function readId(value: unknown): string | null {
  if (Number.isSafeInteger(value) && (value as number) >= 0) return String(value);
  const text = typeof value === 'string' ? value.trim() : '';
  return ID.test(text) ? text : null;
}

/** Null for no text; undefined for one that spoils the whole record. */
function readText(value: unknown, longest: number): string | null | undefined {
  if (value == null) return null;
  if (typeof value !== 'string' || value.length > longest) return undefined;
  return value.trim() || null;
}

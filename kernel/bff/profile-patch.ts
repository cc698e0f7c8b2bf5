import { askAsUser } from '@/kernel/net/ask';
import { unwrapRecord } from '@/kernel/net/envelope';
import { withoutNone } from '@/kernel/net/fields';
import { paidOf } from '@/kernel/net/paid';
import type { Failure } from '@/kernel/net/result';
import { isSignedInSettled } from '@/kernel/session/session-settle';
import { sessionUserId } from '@/kernel/session/session-store';
import { askProfileMe } from './profile';
import { keepBio, keepDisplayName } from './profile-rules';

export interface ProfilePatch {
  display_name: string;
  bio?: string;
  /** An empty one removes the picture. */
  avatar_url?: string;
}

export type ProfilePatchResult =
  /** "name" is the name as the server has saved it. */
  { ok: true; name: string } | { ok: false; reason: 'needs-account' | 'refused' };

const PROFILE_PATH = '/api/v1/profile/me';
/** For a look at what came of a save without an answer: by then its user has waited long enough. */
const LOOK_TIMEOUT_MS = 3_000;

export async function saveProfilePatch(patch: ProfilePatch): Promise<ProfilePatchResult> {
  if (!(await isSignedInSettled())) return { ok: false, reason: 'needs-account' };
  const userId = sessionUserId() ?? '';
  const name = keepDisplayName(patch.display_name);
  const bio = patch.bio === undefined ? undefined : keepBio(patch.bio);
  if (name === null || bio === null) return { ok: false, reason: 'refused' };

  const body = withoutNone({ display_name: name, bio, avatar_url: patch.avatar_url });
  const saveAt = (path: string) =>
    askAsUser({ path, method: 'patch', body }, (answer) => saysItIsSaved(answer, name, bio));

  let result = await saveAt(PROFILE_PATH);
  let isLost = paidOf(result) === 'unknown';
  // An older server only knows this path, which can't save a bio.
  if (!result.ok && bio === undefined && isUnheard(result.failure) && sessionUserId() === userId) {
    result = await saveAt(`/api/v1/users/${encodeURIComponent(userId)}`);
    isLost ||= paidOf(result) === 'unknown';
  }
  if (result.ok) return { ok: true, name };
  if (isLogin(result.failure)) return { ok: false, reason: 'needs-account' };
  // It may be saved though its answer got lost.
  const isSaved = isLost && sessionUserId() === userId && (await isHeld(body));
  return isSaved ? { ok: true, name } : { ok: false, reason: 'refused' };
}

async function isHeld({ display_name, bio, avatar_url }: Partial<ProfilePatch>): Promise<boolean> {
  const answer = await askProfileMe(LOOK_TIMEOUT_MS);
  if (!answer.ok) return false;
  const { value: held } = answer;
  const holds = (kept: string | null, sent = kept) => (kept ?? '') === (sent ?? '');
  return (
    holds(held.displayName, display_name) &&
    holds(held.bio, bio) &&
    holds(held.avatar_url, avatar_url)
  );
}

/** For forms with the name alone. @public */
export function saveDisplayName(name: string): Promise<ProfilePatchResult> {
  return saveProfilePatch({ display_name: name });
}

/** The server's answer repeats the profile. A field that it leaves out counts as saved. */
function saysItIsSaved(answer: unknown, name: string, bio: string | undefined): true | null {
  const held = unwrapRecord(answer);
  if (!held) return null;
  const heldName = held.display_name ?? held.displayName;
  if (heldName !== undefined && trimmed(heldName) !== name) return null;
  // The server may send null for an empty bio.
  if (bio !== undefined && 'bio' in held && trimmed(held.bio ?? '') !== bio) return null;
  return true;
}

function trimmed(value: unknown): string | null {
  return typeof value === 'string' ? value.trim() : null;
}

function isLogin({ status, reason }: Failure): boolean {
  return status === 401 || status === 403 || reason === 'signed-out';
}

/** The server doesn't know this path, or was not reached. One that is silent would be so on the next path too. */
function isUnheard(failure: Failure): boolean {
  const { status, transport } = failure;
  return !isLogin(failure) && transport !== 'timeout' && (status === 0 || status >= 400);
}

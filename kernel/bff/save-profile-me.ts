/** For hosts with fields of their own in the account. @public */

import { isDisplayableIdentity } from '@/kernel/i18n/display-copy';
import { askAsUser } from '@/kernel/net/ask';
import { valueOr } from '@/kernel/net/result';
import type { JsonRecord } from '@/kernel/net/values';
import { PROFILE_ME_PATH, type ProfileMe, REFUSED_KEY, readProfile } from './profile';

/** The fields that can be saved here, each with a check of its value. */
const RULES: Readonly<Record<string, (value: string) => boolean>> = {
  username: (name) => name.length <= 128 && isDisplayableIdentity(name, 128),
  email: ({ length }) => length <= 320,
  bio: ({ length }) => length <= 2000,
  avatar_url: (url) => url.length <= 2048 && /^https?:\/\//i.test(url),
};

/** Writes into the profile record; null when nothing was written. Names that are shown go by `saveProfilePatch`. */
export async function saveProfileMe(patch: JsonRecord): Promise<ProfileMe | null> {
  const given = Object.entries(patch).filter(([key, value]) => key in RULES && value != null);
  const isFit = given.every(([key, value]) => typeof value === 'string' && RULES[key]?.(value));
  const isRefused = Object.keys(patch).some((key) => REFUSED_KEY.test(key));
  if (given.length === 0 || !isFit || isRefused) return null;
  const call = { path: PROFILE_ME_PATH, method: 'put', body: Object.fromEntries(given) } as const;
  return askAsUser(call, readProfile).then(valueOr(null));
}

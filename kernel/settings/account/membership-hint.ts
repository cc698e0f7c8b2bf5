import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { BENEFITS_TEXTS } from '@/kernel/i18n/english/benefits';
import type { MEMBERSHIP_TEXTS } from '@/kernel/i18n/english/membership';
import type { PROFILE_EDIT_TEXTS } from '@/kernel/i18n/english/profile-edit';
import type { RecheckState } from '@/kernel/wallet/use-recheck';

interface HeldMembership {
  /** The name of a paid tier that the server has confirmed. */
  tier: string | null;
  /** The day on which it is renewed, in words. */
  renewal: string | null;
}

type Texts = TextsOf<typeof BENEFITS_TEXTS> &
  TextsOf<typeof MEMBERSHIP_TEXTS> &
  TextsOf<typeof PROFILE_EDIT_TEXTS>;

/** What stands below the way to the plans. */
export function membershipHint(
  { missing, unreached }: Pick<RecheckState, 'missing' | 'unreached'>,
  { tier, renewal }: HeldMembership,
  texts: Pick<Texts, 'tierUnreached' | 'tierRetry' | 'tierPending' | 'renews' | 'membershipHint'>,
): string {
  if (missing && unreached) return `${texts.tierUnreached} · ${texts.tierRetry}`;
  if (missing) return texts.tierPending;
  return tier && renewal ? texts.renews(renewal) : texts.membershipHint;
}

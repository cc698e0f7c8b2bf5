/** A sign-in with Google or Microsoft that has begun and not yet ended. */
export interface SocialAttempt {
  platform: string;
  redirectUri: string;
  /** What the way back must carry, once the server has named it. */
  state: string | null;
  /** Its one-use code has been handed in. */
  redeemed: boolean;
}

export interface SocialFailure {
  status: number;
  reason: null;
}

/** How a sign-in ended that came back as a screen: for the next sign-in sheet to say. */
export type SocialReturnNote = { kind: 'cancelled' } | { kind: 'failed'; failure: SocialFailure };

let pending: SocialAttempt | null = null;
let returnNote: SocialReturnNote | null = null;

export function beginSocialAttempt(platform: string, redirectUri: string): SocialAttempt {
  pending = { platform, redirectUri, state: null, redeemed: false };
  return pending;
}

export function endSocialAttempt(attempt: SocialAttempt): void {
  if (pending === attempt) pending = null;
}

/** The attempt whose way back nobody has taken yet. */
export function openSocialAttempt(): SocialAttempt | null {
  return pending?.redeemed ? null : pending;
}

/** Whether a waiting sign-in takes this link itself. Then it concerns neither the router nor anybody else. */
export function isAwaitedRedirect(link: string): boolean {
  return pending !== null && link.startsWith(pending.redirectUri);
}

export function noteSocialReturn(note: SocialReturnNote): void {
  returnNote = note;
}

export function takeSocialReturn(): SocialReturnNote | null {
  const note = returnNote;
  returnNote = null;
  return note;
}

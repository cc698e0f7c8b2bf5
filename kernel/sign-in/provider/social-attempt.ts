/** A sign-in with Google or Microsoft that has begun and not yet ended. */
export interface SocialAttempt {
  platform: string;
  redirectUri: string;
  /** Nothing that comes back counts before the server has named the page where the user allows the sign-in. */
  addressed: boolean;
  /** What the way back must carry, when that page names it. */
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
  pending = { platform, redirectUri, addressed: false, state: null, redeemed: false };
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
  return pending !== null && leadsBack(link, pending);
}

export function leadsBack(link: string, { redirectUri }: SocialAttempt): boolean {
  const [way, awaited] = [link, redirectUri].map(plainLink);
  return way === awaited || ['?', '#', '/'].some((sign) => way?.startsWith(`${awaited}${sign}`));
}

/** Both schemes lead into the app, and systems spell them in several ways. */
function plainLink(link: string): string {
  return link.trim().replace(/^(?:revididavu|orvanta):\/*/i, 'own:');
}

export function noteSocialReturn(note: SocialReturnNote): void {
  returnNote = note;
}

export function takeSocialReturn(): SocialReturnNote | null {
  const note = returnNote;
  returnNote = null;
  return note;
}

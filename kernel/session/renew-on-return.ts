import { subscribeForegroundReturn } from '@/kernel/signals/foreground';
import { createOnce } from '@/kernel/signals/single-flight';
import { accessTokenSpent } from './access-token';
import { renewSessionAhead } from './session-renewal';
import { sessionRefreshToken, sessionToken } from './session-store';
import { RENEW_LEAD_MS, tokenHeldMs, UNDATED_LIFETIME_MS } from './token-clock';

/** Renews the session when the app comes back with a token that is, or may be, about to expire. */
export const bindForegroundRenew: () => void = createOnce(() => {
  subscribeForegroundReturn((awayMs) => {
    if (sessionRefreshToken() && isDue(sessionToken(), awayMs)) void renewSessionAhead();
  });
});

function isDue(token: string | null, awayMs: number): boolean {
  const spent = accessTokenSpent(token, RENEW_LEAD_MS);
  return spent ?? Math.max(awayMs, tokenHeldMs(token)) >= UNDATED_LIFETIME_MS;
}

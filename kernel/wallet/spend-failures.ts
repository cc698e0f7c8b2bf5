import type { Failure } from '@/kernel/net/result';

/** What the account has could not be read, and nothing was sent. */
export const UNREAD: Failure = { reason: 'offline', status: 0, error: 'network' };
/** An order for it has no answer yet, and nothing was sent now. */
export const UNHEARD: Failure = { ...UNREAD };
/** How an order fails when its account is not signed in any more. */
export const SIGNED_OUT: Failure = { reason: 'signed-out', status: 0, error: 'http' };

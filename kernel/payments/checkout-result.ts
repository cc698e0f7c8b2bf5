/** What became of a purchase, by whatever channel. */
export type CheckoutResult =
  | { ok: true; orderId: number | string; status: string }
  | {
      ok: false;
      /** A short code, or what the service said. */
      reason: string;
      /** The money may still arrive: who paid waits, and does not pay again. */
      pending?: boolean;
    };

export type StoreRestoreResult =
  | {
      ok: true;
      /** The products that the user owns. */
      ids: string[];
    }
  | { ok: false; reason: string };

/** The reason when somebody has to sign in first. */
export const AUTH_REQUIRED = 'AUTH_REQUIRED';

export function gatewayFailReason(status: number, error: string): string {
  if (status === 401 || status === 403) return AUTH_REQUIRED;
  return status === 0 ? 'network_error' : error;
}

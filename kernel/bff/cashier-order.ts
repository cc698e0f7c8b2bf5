import { siteRoot } from '@/kernel/env/site-root';
import { ask, type Call } from '@/kernel/net/ask';
import { createHttp } from '@/kernel/net/http-client';

/** What a web cashier makes of an order. The reason is a code of ours, or what the cashier said. */
export type CashierOrder<Order> = { ok: true; order: Order } | { ok: false; reason: string };

/** Addresses that are never opened to pay: unencrypted pages, code, files on the phone, and Orvanta itself. */
const NO_CASHIER = /^(?:http|javascript|data|file|revididavu|orvanta|cc\.orvanta\.app):/i;
const ADDRESS = /^[a-z][a-z0-9+.-]*:/i;

/**
 * Where one pays, as a server names it: a page that nobody else can read or change on its way, or a wallet app. Null for
 * anything else.
 */
export function cashierAddress(told: string | null | undefined): string | null {
  // Browsers ignore these characters, so they could hide what kind of address it is.
  const address = told?.replace(/[\t\n\r]/g, '') ?? '';
  // A development build may have its backend at an address without encryption.
  if (address.startsWith(`${siteRoot()}/`)) return address;
  return ADDRESS.test(address) && !NO_CASHIER.test(address) ? address : null;
}

/** Asks one of the payment pages on the web site. The session is not sent along. */
export async function askCashier<Order>(
  call: Call,
  timeoutMs: number,
  read: (body: unknown) => CashierOrder<Order>,
): Promise<CashierOrder<Order>> {
  const http = createHttp({ baseUrl: siteRoot(), timeoutMs });
  const result = await ask({ ...call, http }, read);
  if (result.ok) return result.value;
  const { status } = result.failure;
  return { ok: false, reason: status === 0 ? 'network_error' : `http_${status}` };
}

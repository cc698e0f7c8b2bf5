import { siteRoot } from '@/kernel/env/site-root';
import { ask, type Call } from '@/kernel/net/ask';
import { createHttp } from '@/kernel/net/http-client';

/** What a web cashier makes of an order. The reason is a code of ours, or what the cashier said. */
export type CashierOrder<Order> = { ok: true; order: Order } | { ok: false; reason: string };

/** Pages that anybody may change on their way, code, what lies on the phone, and this app itself. */
const NO_CASHIER = /^(?:http|javascript|data|file|revididavu|orvanta|cc\.orvanta\.app):/i;
const ADDRESS = /^[a-z][a-z0-9+.-]*:/i;

/**
 * Where one pays, as a server names it: a page that nobody else can read or change on its way, or a wallet app. Null for
 * anything else.
 */
export function cashierAddress(told: string | null | undefined): string | null {
  // Browsers overlook these characters.
  const address = told?.replace(/[\t\n\r]/g, '') ?? '';
  // A build may have its backend on an address without a certificate.
  if (address.startsWith(`${siteRoot()}/`)) return address;
  return ADDRESS.test(address) && !NO_CASHIER.test(address) ? address : null;
}

/** The cashiers stand on the web site: they learn nothing of the session. */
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

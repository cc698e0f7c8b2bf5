import { siteRoot } from '@/kernel/env/site-root';
import { ask, type Call } from '@/kernel/net/ask';
import { createHttp } from '@/kernel/net/http-client';

/** What a web cashier makes of an order. The reason is a code of ours, or what the cashier said. */
export type CashierOrder<Order> = { ok: true; order: Order } | { ok: false; reason: string };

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

import { walletStore } from './wallet-store';

const running = new Map<string, Promise<unknown>>();

/**
 * Runs an order that costs credits, once the wallet's figures are known: what it costs may hang on them. Whoever
 * orders the same thing while it runs gets the same outcome and pays nothing. What the server has charged is read
 * from it afterwards; of a charge on the device alone it would know nothing.
 */
export function spendOnce<T>(
  key: string,
  order: () => Promise<T>,
  { chargedBy = 'server' }: { chargedBy?: 'server' | 'device' } = {},
): Promise<T> {
  const current = running.get(key) as Promise<T> | undefined;
  if (current) return current;
  const run = spend(order, chargedBy === 'server').finally(() => running.delete(key));
  running.set(key, run);
  return run;
}

async function spend<T>(order: () => Promise<T>, rereads: boolean): Promise<T> {
  await Promise.all([walletStore.hydrateCompute(), walletStore.hydrateMembership()]);
  try {
    return await order();
  } finally {
    if (rereads) void walletStore.hydrateCompute(true);
  }
}

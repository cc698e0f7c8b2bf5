import type { App } from '../world/app.ts';

/** What stands above every checkout, and stays when it closes. */
type Wallet = ReturnType<typeof openWallet>;

export function openWallet({ doors }: App) {
  return doors.openScreen(() => ({
    packs: doors.usePayCatalog().packs,
    credits: doors.useWalletBalance().computeBalance ?? 0,
    /** Paid for perhaps, and not there yet: not sold again meanwhile. */
    awaited: doors.useValue(doors.awaitedProducts) ?? [],
  }));
}

/** Opens the checkout anew, and presses for a pack. What an earlier one has begun goes on. */
export async function buyPack(
  { app, screen }: { app: App; screen: Wallet },
  at: number,
  channel: 'store' | 'stripe',
): Promise<void> {
  const pack = screen.now.packs[at];
  const checkout = app.doors.openScreen(() =>
    app.doors.useCheckoutPayRun(true, () => checkout.close()),
  );
  await app.moment();
  if (!pack) return;
  const price = { amount: pack.priceUsd, usd: pack.priceUsd };
  checkout.now.pay({ item: { kind: 'credits', id: pack.id }, channel, method: 'CARD', price });
}

import type { App } from '../world/app.ts';
import type { World } from '../world/world.ts';

/** What comes of the next purchase. */
export const OUTCOMES = [
  'paid',
  'cancelled',
  // The money comes after some minutes, or never.
  'pending',
  'never paid',
  // It has the money, and tells the app of an error, or nothing.
  'paid, says an error',
  'paid, says nothing',
] as const;
export type Outcome = (typeof OUTCOMES)[number];

interface Purchase {
  token: string;
  productId: string;
  /** Of the account that was signed in. */
  mark: string | null;
  at: number;
  isPaid: boolean;
  /** The app has said that it handed it over: the store names it no more. */
  isUsed: boolean;
  isGone: boolean;
}

const DAYS_MS = 400_000;

/** The phone's own store. It goes on while the app ends and starts again. */
export function createPhoneStore({ clock, server, log }: World) {
  const apps = new Map<App, { bought: (row: object) => void; failed: (error: object) => void }>();
  const rowOf = ({ productId, token, at, isPaid, mark }: Purchase) => ({
    productId,
    purchaseToken: token,
    transactionDate: at,
    purchaseState: isPaid ? 'purchased' : 'pending',
    ...(mark && { obfuscatedAccountIdAndroid: mark }),
  });
  const store = {
    purchases: [] as Purchase[],
    next: { outcome: 'paid' as Outcome, takesMs: 50 },
    /** The next times that the app hands one over: it isn't reached, or its answer gets lost. */
    finishing: [] as ('fails' | 'lost')[],

    for(app: App) {
      const soon = <T>(work: () => T) => app.reachLater(1, work);
      const heard = { bought: (_: object) => {}, failed: (_: object) => {} };
      apps.set(app, heard);
      return {
        initConnection: () => soon(() => true),
        fetchProducts: ({ skus }: { skus: string[] }) => soon(() => [{ id: skus[0] }]),
        requestPurchase: ({ request: { google } }: Asked) =>
          soon(() => sell(app, google.skus[0] ?? '', google.obfuscatedAccountId ?? null)),
        getAvailablePurchases: () => soon(() => listed().map(rowOf)),
        finishTransaction: ({ purchase }: { purchase: { purchaseToken: string } }) =>
          soon(() => {
            const mishap = store.finishing.shift();
            const one = store.purchases.find(({ token }) => token === purchase.purchaseToken);
            if (mishap === 'fails' || !one?.isPaid) throw new Error('The store can’t be reached');
            one.isUsed = true;
            if (mishap === 'lost') throw new Error('The store gave no answer');
          }),
        purchaseUpdatedListener: (hear: (row: object) => void) => (heard.bought = hear),
        purchaseErrorListener: (hear: (error: object) => void) => (heard.failed = hear),
      };
    },
  };
  const listed = () => store.purchases.filter(({ isUsed, isGone }) => !isUsed && !isGone);

  /** Tells the runs of the app that are still there. */
  function tell(one: Purchase) {
    for (const [app, { bought }] of apps)
      if (!app.hasEnded) clock.at(5, () => bought(rowOf(one)), app);
  }
  function pay(one: Purchase) {
    one.isPaid = true;
    server.till.paid.add(one.token);
    log(`  the store has the money for ${one.token}`);
  }
  function sell(app: App, productId: string, mark: string | null) {
    const { outcome, takesMs } = store.next;
    const fail = (code: string) =>
      clock.at(takesMs, () => apps.get(app)?.failed({ productId, code, message: code }), app);
    if (listed().some((one) => one.productId === productId)) return void fail('already-owned');
    if (outcome === 'cancelled') return void fail('user-cancelled');
    clock.at(takesMs, () => {
      const token = `t${store.purchases.length + 1}`;
      const flags = { isPaid: false, isUsed: false, isGone: false };
      const one = { token, productId, mark, at: clock.now(), ...flags };
      store.purchases.push(one);
      if (outcome === 'pending') {
        clock.at(DAYS_MS, () => {
          pay(one);
          tell(one);
        });
      } else if (outcome === 'never paid') {
        clock.at(DAYS_MS, () => {
          one.isGone = true;
        });
      } else {
        pay(one);
      }
      if (outcome === 'paid, says an error') fail('service-timeout');
      else if (outcome !== 'paid, says nothing') tell(one);
    });
  }
  return store;
}

interface Asked {
  request: { google: { skus: string[]; obfuscatedAccountId?: string } };
}

/*
 * Buys packs in a simulated phone store while calls fail and the app is left, ended or switched
 * between accounts. A buy step tells the store what will come of the purchase, notes whose mark it
 * bears, and starts a checkout without waiting for its end. After recovery each paid purchase is
 * followed: through its mark to the account that should hold it, or, without a known mark, into
 * the sum that the guest's wallet must show. A last purchase checks that buying still works.
 */
import { createDevice } from '../world/device.ts';
import { createFates, type Fate, type KeptKey } from '../world/fates.ts';
import type { Model } from '../world/model.ts';
import { createPlace, recover, through } from '../world/place.ts';
import type { Random } from '../world/random.ts';
import { buyPack, openWallet } from './checkout.ts';
import { createPhoneStore, OUTCOMES, type Outcome } from './phone-store.ts';
import { STORE_RULES } from './rules.ts';

// Somebody buys packs of credits in the phone's store, signed in or not. What it took money for arrives once, at whoever
// paid, and nobody waits for ever.

const REQUESTS = {
  order: /^POST .*payments\/orders$/,
  confirm: /confirm$/,
  restore: /restore$/,
  orders: /^GET .*payments\/orders/,
  all: /./,
};
const RECORDS: KeptKey[] = [
  'orvanta.guest.entitlement',
  'orvanta.pay.awaited',
  'orvanta.pay.order.receipt',
];

type Buy = { do: 'buy'; of: number; outcome: Outcome; takesMs: number };
type Step = Fate | Buy | { do: 'finishing'; mishap: 'fails' | 'lost' };

function plan(random: Random): Step[] {
  const { wait, ...fate } = createFates(random, ['confirm', ...Object.keys(REQUESTS)], RECORDS);
  const waits = () => wait(0, 30, 200, 1500, 1500, 5000, 20_000, 70_000, 900_000, 7_200_000);
  // The outcome 'paid' stands four times among nine, three times here and once in OUTCOMES.
  const buy = (): Step => ({
    do: 'buy',
    of: random.pick([1, 1, 0]),
    outcome: random.pick(['paid', 'paid', 'paid', ...OUTCOMES] as const),
    takesMs: random.pick([50, 800, 9000]),
  });
  const steps = random.draw<Step>(4 + random.below(13), [
    [30, () => [buy(), waits()]],
    [17, fate.trouble],
    [8, () => ({ do: 'finishing', mishap: random.pick(['fails', 'lost']) })],
    [11, fate.end],
    [6, fate.line],
    [10, fate.account],
    [4, fate.clock],
    [4, fate.refuse],
    [6, fate.away],
    [5, waits],
  ]);
  return random.often(0.7) ? [{ do: 'account', name: 'ana' }, ...steps] : steps;
}

export const store: Model<Step, keyof typeof STORE_RULES> = {
  rules: STORE_RULES,
  plan,
  async live(world, steps, complain) {
    const { clock, server, log } = world;
    const phoneStore = createPhoneStore(world);
    /** By the mark that an account leaves on its purchases. */
    const accounts = new Map<string | null, string>();
    // The function is handed over unbound. It reaches the store through its closure, and would
    // break if it came to use this.
    const device = createDevice(world, 'phone', { store: phoneStore.for });
    const place = createPlace({ device, requests: REQUESTS, show: openWallet });

    async function take(step: Step): Promise<void> {
      if (step.do === 'finishing') {
        phoneStore.finishing.push(step.mishap);
        return;
      }
      if (step.do !== 'buy') return place.meet(step);
      if (place.screen.now.awaited.length === 0) await buy(step);
    }
    async function buy({ of, outcome, takesMs }: Pick<Buy, 'of' | 'outcome' | 'takesMs'>) {
      const user = place.user();
      // The mark is read while the buyer is signed in. A guest's is not noted, so such purchases
      // find no buyer later.
      if (user) accounts.set(place.app.doors.accountMark(), user);
      log(`  ${user ?? 'a guest'} buys`);
      phoneStore.next = { outcome, takesMs };
      void buyPack(place, of, 'store');
      await clock.pass(500);
    }

    await place.open();
    await through([place], steps, take);

    await recover(place);
    phoneStore.finishing = [];
    // The store settles a pending purchase after 400_000, so this wait leaves each one either paid
    // or gone.
    await clock.pass(500_000);
    // Has to end with the guest, whose wallet is read below.
    for (const name of [null, 'ben', 'ana', null]) {
      log(`--- ${name ?? 'a guest'} looks`);
      await place.become(name);
      for (let looks = 0; looks < 2; looks += 1) {
        await place.leave(20_000);
        await clock.pass(40_000);
      }
      const { awaited } = place.screen.now;
      if (awaited.length > 0) complain('waits for ever', `${name} for ${awaited}`);
    }
    let due = 0;
    for (const { token, productId, mark, isPaid, isUsed } of phoneStore.purchases) {
      if (!isPaid) continue;
      const buyer = accounts.get(mark);
      const holder = server.till.credited.get(token);
      // A finish whose answer was 'lost' counts as heard, since the store sets isUsed before it
      // throws; one that 'fails' doesn't, and has to be tried again.
      if (!isUsed) complain('the store never hears of it', token);
      if (buyer && !holder) complain('paid, and hasn’t got it', `${token} of ${buyer}`);
      if (buyer && holder && buyer !== holder) complain('another has it', `${token} ${holder}`);
      // What a guest has bought is for whoever is there.
      const pack = place.screen.now.packs.find(({ credits }) => productId.endsWith(`.${credits}`));
      // The pack is found by the end of the product id: with .500 and a bonus of 50, 550 are due.
      // What accounts bought was checked one by one above and stays out of the sum.
      if (!holder && !buyer && pack) due += pack.credits + pack.storeBonusCredits;
    }
    const has = place.screen.now.credits;
    if (has < due) complain('paid, and hasn’t got it', `a guest has ${has} for ${due}`);
    if (has > due) complain('got it twice', `a guest has ${has} for ${due}`);

    // A refused order adds no purchase, so a count that stays the same shows that the pack is
    // still blocked.
    const sold = phoneStore.purchases.length;
    await buy({ of: 0, outcome: 'paid', takesMs: 50 });
    await clock.pass(20_000);
    if (phoneStore.purchases.length === sold) complain('waits for ever', 'nothing can be bought');
  },
};

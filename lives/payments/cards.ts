/*
 * Buys the first pack by card while the app is left, ended or switched between accounts, and then
 * compares credits with payments. A pay step sets the patience and starts a checkout; when the
 * cashier's page opens, onPage reads that patience and sets a timer that marks the card as paid.
 * After recovery the guest's wallet must hold one pack for each payment counted.
 */
import { createDevice } from '../world/device.ts';
import { createFates, type Fate, type KeptKey } from '../world/fates.ts';
import type { Model } from '../world/model.ts';
import { createPlace, recover, through } from '../world/place.ts';
import type { Random } from '../world/random.ts';
import { buyPack, openWallet } from './checkout.ts';
import { CARD_RULES } from './rules.ts';

// Somebody pays by card, mostly as a guest, whose credits are on the device alone: they have exactly what they paid for.

const REQUESTS = { status: /session-status/ };
const RECORDS: KeptKey[] = [
  'orvanta.guest.entitlement',
  'orvanta.pay.open',
  'orvanta.pay.order.receipt',
];

/** They pay so long after the cashier's page has opened; null for never. */
type Step = Fate | { do: 'pay'; after: number | null };

function plan(random: Random): Step[] {
  const { wait, ...fate } = createFates(random, ['status'], RECORDS);
  const waits = () => wait(0, 5, 30, 200, 1500, 20_000, 900_000, 7_200_000);
  const pay = (): Step => ({
    do: 'pay',
    after: random.pick([null, 100, 3000, 60_000, 600_000]),
  });
  return random.draw<Step>(4 + random.below(14), [
    [28, () => [pay(), waits()]],
    [22, fate.away],
    [10, fate.trouble],
    [14, fate.end],
    [10, fate.account],
    [4, fate.clock],
    [6, fate.refuse],
    [6, waits],
  ]);
}

export const cards: Model<Step, keyof typeof CARD_RULES> = {
  rules: CARD_RULES,
  plan,
  async live(world, steps, complain) {
    const { clock, server, log } = world;
    /** What guests have paid for. */
    let paid = 0;
    let patience: number | null = null;
    const device = createDevice(world, 'phone', {
      onPage(address) {
        const card = server.till.cards.get(address.split('/').at(-1) ?? '');
        // Taken as the page opens, so that signing in or out before the timer fires doesn't change
        // whose payment it is.
        const isGuest = !place.user();
        if (!card || patience === null) return;
        clock.at(patience, () => {
          if (card.isPaid) return;
          card.isPaid = true;
          log(`  pays ${address}`);
          if (isGuest) paid += 1;
        });
      },
    });
    const place = createPlace({ device, requests: REQUESTS, show: openWallet });

    async function take(step: Step): Promise<void> {
      if (step.do !== 'pay') return place.meet(step);
      patience = step.after;
      void buyPack(place, 0, 'stripe');
      return clock.pass(500);
    }

    await place.open();
    await through([place], steps, take);

    await recover(place);
    // Longer than the longest patience, 600_000, so that payments still due come in before the
    // wallet is read.
    await clock.pass(700_000);
    // Another start looks at all of them, however old.
    for (const name of ['ana', 'ben', null]) {
      await place.become(name);
      place.app.end();
      await place.open();
      await place.leave(20_000);
      await clock.pass(60_000);
    }
    // The round above ended with null, so these are a guest's credits.
    const { credits, packs } = place.screen.now;
    // With two guest payments and a pack of 100 credits, 200 are due: 100 would be too little, 300
    // too much.
    const due = paid * (packs[0]?.credits ?? 0);
    if (credits < due) complain('paid, and hasn’t got it', `${credits} for ${due}`);
    if (credits > due) complain('got it twice', `${credits} for ${due}`);
  },
};

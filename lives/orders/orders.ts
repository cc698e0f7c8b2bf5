import type { Purchase } from '../server/account.ts';
import type { App } from '../world/app.ts';
import { createDevice } from '../world/device.ts';
import { createFates, type Fate, type KeptKey } from '../world/fates.ts';
import type { Model } from '../world/model.ts';
import { createPlace, recover, through } from '../world/place.ts';
import type { Random } from '../world/random.ts';
import { RULES } from './rules.ts';

// Somebody buys with credits: apps of their own, licences, services, membership for what was earned. Each wish is paid
// once, and nothing is said to be bought that isn't.

const REQUESTS = {
  order: /^POST .*(create-and-publish|purchase|exchange)/,
  apps: /^GET .*mobile\/apps$/,
  lists: /^GET .*(subscriptions|earnings|mobile\/apps)/,
  wallet: /balance|membership$/,
  all: /./,
};
const RECORDS: KeptKey[] = ['orvanta.wallet.orders'];

type Kind = Purchase['kind'];
type Step = Fate | { do: 'buy'; kind: Kind; of: number };

const APPS = ['tea', 'rivers', 'maps'];

function plan(random: Random): Step[] {
  const on = ['order', 'order', 'order', ...Object.keys(REQUESTS)];
  const { wait, ...fate } = createFates(random, on, RECORDS);
  const waits = () =>
    wait(0, 30, 200, 1500, 1500, 5000, 20_000, 70_000, 150_000, 900_000, 90_000_000);
  // Most people are after one kind of thing.
  const kinds: Kind[] = ['app', 'licence', 'service', 'exchange'];
  const kind = random.pick([...kinds, 'app' as const, null]);
  const buy = (): Step => ({
    do: 'buy',
    kind: kind ?? random.pick(kinds),
    of: random.pick([0, 0, 1, 2]),
  });
  return random.draw<Step>(4 + random.below(14), [
    [36, () => [buy(), waits()]],
    [24, fate.trouble],
    [8, fate.end],
    [6, fate.line],
    [3, fate.expire],
    [4, fate.account],
    [5, fate.clock],
    [4, fate.refuse],
    [11, waits],
  ]);
}

/** What somebody wants, and how often: a service ends, and is bought again. */
interface Want extends Omit<Purchase, 'at'> {
  user: string;
  times: number;
  /** They don't know yet that they have it. */
  isOpen: boolean;
  pressedAt: number;
  app: App;
  /** Whether the order may still be carried out can't be known. */
  isUnsure: boolean;
}

/** Until then an order without an answer may still be carried out. */
const SETTLED_MS = 60_000;
/** For so long people press again because the app has asked them to, and not for another one. */
const CHECKING_MS = 180_000;
/** For so long after an unclear answer nothing may be sent again. */
const PATIENCE_MS = 720_000;

/** The shelves and the form of the lab, side by side. */
function openMarket({ doors }: App) {
  let orders = 0;
  return doors.openScreen(() => {
    const { draft, setPatch } = doors.useDevLabDraft();
    const { appName, prompt, hostingPlan, annualPrice } = draft;
    const wish = { appName, prompt, template: null, hostingPlan, annualPrice };
    return {
      draft,
      write: setPatch,
      lab: doors.useDevCreate(wish, () => {}),
      service: doors.useServiceOrder('app_mine', () => (orders += 1)),
      /** Of services, that went through. */
      get orders() {
        return orders;
      },
    };
  });
}

export const orders: Model<Step, keyof typeof RULES> = {
  rules: RULES,
  plan,
  async live(world, steps, complain) {
    const { clock, random, server, log } = world;
    // Nobody promises that it knows the keys of purchases and new apps.
    server.forgets = random.often(0.5) ? REQUESTS.order : null;
    const wants = new Map<string, Want>();
    const running = new Set<{ want: Want; app: App }>();
    let wasRefused = false;
    const device = createDevice(world, 'phone', {
      onRefuse() {
        wasRefused = true;
      },
    });
    const place = createPlace({
      device,
      requests: REQUESTS,
      show: openMarket,
      onStart() {
        for (const want of wants.values()) {
          // What the device did not take is gone with the app.
          want.isUnsure ||= wasRefused;
          // What has come is on the screen. Of an app they may just have heard as the last run ended.
          const isJustNow = (at = 0) => at > want.app.endedAt - 2000;
          const isHeard = isJustNow(device.said.at(-1)?.at) || isJustNow(purchasesOf(want)[0]?.at);
          if (isPaid(want) && (want.kind !== 'app' || isHeard)) want.isOpen = false;
        }
        wasRefused = false;
      },
    });
    const purchasesOf = ({ user, kind, of }: Want) =>
      server.account(user).purchases.filter((one) => one.kind === kind && one.of === of);
    const isPaid = (want: Want) => purchasesOf(want).length >= want.times;
    const wasLast = (want: Want, at: number) =>
      ![...wants.values()].some(
        ({ kind, pressedAt }) => kind === 'app' && pressedAt > want.pressedAt && pressedAt < at,
      );
    /** They have read that the app is there: by its name, or as the last one that had been ordered. */
    const knowsOf = (want: Want) =>
      want.kind === 'app' &&
      isPaid(want) &&
      device.said.some(
        ({ at, words, isGood }) =>
          at > want.pressedAt &&
          (words.includes(nameFor(want.of)) || (isGood && wasLast(want, at))),
      );

    function nameOf(kind: Kind, of: number): string {
      const { CLOUD_SERVICES_CATALOG, VIP_EXCHANGE_TIERS } = place.app.doors;
      if (kind === 'service') return CLOUD_SERVICES_CATALOG[of]?.key ?? '';
      if (kind === 'exchange') return VIP_EXCHANGE_TIERS[of]?.tier ?? '';
      return kind === 'app' ? (APPS[of] ?? '') : `app_card${of}`;
    }

    /** What somebody does about it. Resolves to whether they take it for theirs from then on. */
    const press: Record<Kind, (of: string, app: App) => Promise<boolean>> = {
      async app(prompt, app) {
        place.screen.now.write({ appName: nameFor(prompt), prompt });
        await app.moment();
        await place.screen.now.lab.create();
        await app.moment();
        // An app has come of it when the form is empty.
        return place.screen.now.draft.prompt !== prompt;
      },
      licence: (appId, { doors }) =>
        doors.handlePurchaseWithCredits(cardOf(appId), { onBack() {}, onChange() {} }),
      async service(key, app) {
        const service = app.doors.CLOUD_SERVICES_CATALOG.find((one) => one.key === key);
        if (!service) return false;
        await place.screen.now.service.ask(service);
        await app.moment();
        const orders = place.screen.now.orders;
        await place.screen.now.service.confirm();
        await app.moment();
        return place.screen.now.orders > orders;
      },
      async exchange(tier, { doors }) {
        const option = doors.VIP_EXCHANGE_TIERS.find((one) => one.tier === tier);
        let isDone = false;
        if (option) await doors.handleExchangeVip(option, () => (isDone = true));
        return isDone;
      },
    };

    function buy(kind: Kind, of: string) {
      const user = place.user();
      if (!user) return;
      // The button is busy.
      if ([...running].some((one) => one.app === place.app && one.want.kind === kind)) return;
      const id = [user, kind, of].join(' ');
      const want = wants.get(id) ?? newWant(user, kind, of, place.app);
      wants.set(id, want);
      // By then the screen has shown what came of an order without an answer.
      const isSettled = kind !== 'app' && clock.now() - want.pressedAt > CHECKING_MS;
      if ((isSettled && isPaid(want)) || knowsOf(want)) want.isOpen = false;
      // What was bought stands on the screen, and nobody presses for it again. A service is bought anew.
      if (!want.isOpen && want.times > 0 && kind !== 'service') return;
      // So is what was ordered in an earlier run: the app first shows what has come of that.
      const isLater = want.app !== place.app && ['service', 'exchange'].includes(kind);
      if (!want.isOpen || isLater) want.times += 1;
      Object.assign(want, { isOpen: true, pressedAt: clock.now(), app: place.app });
      log(`  ${user} buys: ${kind} ${of}`);
      const order = { want, app: place.app };
      running.add(order);
      void press[kind](of, place.app).then((isTheirs) => {
        running.delete(order);
        if (!isTheirs || place.user() !== user) return;
        log(`  ${user} has it: ${kind} ${of}`);
        if (kind === 'exchange') {
          // What was exchanged may be what they ordered before.
          for (const one of wants.values())
            if (one.kind === kind && isPaid(one)) one.isOpen = false;
          return;
        }
        want.isOpen = false;
        if (purchasesOf(want).length === 0) complain('said to be bought, and isn’t', id);
      });
    }

    async function take(step: Step): Promise<void> {
      if (step.do === 'buy') {
        buy(step.kind, nameOf(step.kind, step.of));
        return clock.pass(5);
      }
      await place.meet(step);
      if (step.do !== 'clock') return;
      // Whether an order may still be carried out can't be told by a clock that jumps meanwhile.
      for (const want of wants.values()) {
        want.isUnsure ||= want.isOpen && clock.now() - want.pressedAt < SETTLED_MS;
      }
    }
    function look() {
      for (const want of wants.values()) {
        const { user, kind, of, times, isUnsure } = want;
        const paid = purchasesOf(want).length;
        if (paid > times && !isUnsure) {
          complain('paid twice', `${user} ${kind} ${of}: ${paid} for ${times}`);
        }
      }
    }

    await place.open();
    await place.become('ana');
    await through([place], steps, take);

    await recover(place);
    await clock.pass(200_000);
    for (const { want, app } of running) {
      if (!app.hasEnded) complain('waits for ever', `${want.kind} ${want.of}`);
    }
    look();
    for (const name of new Set([...wants.values()].map(({ user }) => user))) {
      log(`--- ${name} presses again for what is missing`);
      const open = () => [...wants.values()].filter((one) => one.user === name && one.isOpen);
      for (let presses = 0; presses < 4; presses += 1) {
        for (const want of open()) {
          // The sign-in may have expired.
          await place.become(name);
          if ((want.kind !== 'app' && isPaid(want)) || knowsOf(want)) want.isOpen = false;
          else buy(want.kind, want.of);
          await clock.pass(PATIENCE_MS / 3);
        }
      }
      for (const { kind, of } of open())
        if (kind !== 'exchange') complain('can’t be had', `${kind} ${of}`);
    }
    look();
  },
};

const nameFor = (prompt: string) => `My ${prompt}`;

function newWant(user: string, kind: Kind, of: string, app: App): Want {
  return { user, kind, of, app, times: 0, isOpen: false, pressedAt: 0, isUnsure: false };
}

function cardOf(appId: string) {
  return {
    ...{ appId, title: 'An app', subtitle: '', iconUrl: '', kindLabel: '', domainLabel: '' },
    ...{ favorite: false, pinned: false, availability: 'available' as const },
    ...{ priceCredits: 15, priceUsd: 150, creatorUserId: 'zoe' },
  };
}

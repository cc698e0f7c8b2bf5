import { createDevice } from '../world/device.ts';
import { createFates, type Fate, type KeptKey } from '../world/fates.ts';
import type { Model } from '../world/model.ts';
import { createPlace, recover, through } from '../world/place.ts';
import type { Random } from '../world/random.ts';
import { FIELD_NAMES, type FieldName, openField } from './fields.ts';
import { DRAFT_RULES } from './rules.ts';

// What somebody is typing is there for them, for nobody else, and not again once it was sent or cleared.

/** What sends a text out of its field. */
const REQUESTS = { send: /^POST .*(\/jobs|feedback|create-and-publish)$/ };
const RECORDS: KeptKey[] = [
  'orvanta.drafts.waiting',
  'orvanta.create.prompt',
  'orvanta.feedback.draft',
  'orvanta.market.dev_lab_draft',
];

type Step = Fate | { do: 'type' | 'clear' | 'reopen' } | { do: 'send'; works: boolean };

function plan(random: Random): (Step & { in: FieldName })[] {
  const { wait, ...fate } = createFates(random, ['send'], RECORDS);
  const only = random.often(0.8) ? random.pick(FIELD_NAMES) : null;
  return random
    .draw<Step>(4 + random.below(26), [
      [27, () => ({ do: 'type' })],
      [5, () => ({ do: 'clear' })],
      [8, () => ({ do: 'send', works: random.often(0.6) })],
      [15, () => ({ do: 'reopen' })],
      [4, fate.end],
      [15, fate.account],
      [6, fate.expire],
      [1, fate.refuse],
      [2, fate.away],
      [15, () => wait(5, 60, 500, 900, 3000)],
    ])
    .map((step) => ({ ...step, in: only ?? random.pick(FIELD_NAMES) }));
}

interface Text {
  words: string;
  in: FieldName;
  owner: string | null;
  /** When it was typed, or went. */
  changedAt: number;
  /** Sent, cleared, or written over. */
  isGone: boolean;
  /** The device refused to keep it, or nobody can say whether it went out. */
  isUnsure: boolean;
  /**
   * While a guest signed in the app has ended, or the device refused to keep something: their text may be in that account,
   * and in the next one too.
   */
  isCut: boolean;
}

/** So soon before the end of the app it may not have been kept. */
const KEPT_MS = 1000;

export const drafts: Model<ReturnType<typeof plan>[number], keyof typeof DRAFT_RULES> = {
  rules: DRAFT_RULES,
  plan,
  async live(world, steps, complain) {
    const { clock, line, log } = world;
    const texts = new Map<string, Text>();
    const mine = (user: string | null) => [...texts.values()].filter(({ owner }) => owner === user);
    let typed = 0;
    let refusals = 0;
    let name: FieldName = steps[0]?.in ?? 'prompt';
    /** Undefined for a new run of the app. */
    let lastUser: string | null | undefined;
    const device = createDevice(world, 'phone', {
      onRefuse() {
        refusals += 1;
        for (const text of texts.values()) text.isUnsure = true;
      },
    });
    const place = createPlace({
      device,
      requests: REQUESTS,
      show: (app) => openField(app, name),
      onStart() {
        lastUser = undefined;
        for (const text of texts.values()) {
          // A new note is in memory alone, until the sign-in expires.
          text.isUnsure ||= text.in === 'note' || text.changedAt > world.endedAt - KEPT_MS;
        }
      },
      onSignIn(user) {
        for (const text of mine(null)) text.owner = user;
      },
    });

    /** What stands in the field now. */
    function read(): Text | undefined {
      const words = place.screen.now.text.trim();
      const text = texts.get(words);
      if (!text || place.app.hasEnded) return;
      const user = place.user();
      const told = `${words} in ${name}, for ${user ?? 'a guest'}`;
      if (text.owner !== user && !text.isCut) complain('shown to another', told);
      else if (text.isGone && !text.isUnsure) complain('back after it was sent or cleared', told);
      return text;
    }
    async function write(words: string) {
      const before = read();
      if (before) Object.assign(before, { isGone: true, changedAt: clock.now() });
      place.screen.now.type(words);
      await clock.pass(450);
    }

    async function meet(fate: Fate) {
      // Whoever signs out leaves a new note behind.
      if (fate.do === 'account') {
        for (const text of mine(place.user())) text.isUnsure ||= text.in === 'note';
      }
      const [left, before] = [mine(null), refusals];
      await place.meet(fate);
      await clock.pass(100);
      if (fate.do !== 'account' || !(place.app.hasEnded || refusals > before)) return;
      for (const text of left) Object.assign(text, { isCut: true, isUnsure: true });
    }
    /** The sheet for feedback closes with the account. */
    async function followAccount() {
      if (place.user() === lastUser) return;
      lastUser = place.user();
      if (name === 'feedback') await place.reopen();
    }

    async function take(step: Step) {
      const user = place.user();
      switch (step.do) {
        case 'type': {
          typed += 1;
          const words = `The text ${typed} of some length`;
          const before = refusals;
          await write(words);
          // The field may not have been ready, or the sign-in has expired over it.
          if (place.screen.now.text !== words || place.user() !== user) return;
          const flags = { isGone: false, isUnsure: refusals > before, isCut: false };
          texts.set(words, { words, in: name, owner: user, changedAt: clock.now(), ...flags });
          return log(`  ${user ?? 'a guest'} types in ${name}: ${words}`);
        }
        case 'clear':
          return read() && write('');
        case 'reopen':
          return place.reopen();
        case 'send': {
          const text = read();
          // Works and apps belong to accounts.
          const mayGuest = name === 'note' || name === 'feedback';
          if (!text || !place.screen.now.send || !(user || mayGuest)) return;
          log(`  sends ${text.words}, which ${step.works ? 'works' : 'fails'}`);
          if (!step.works) line.troubles = [{ on: REQUESTS.send, kinds: ['429'], times: 9 }];
          const { isUnsure } = text;
          text.isUnsure = true;
          void place.screen.now.send();
          await clock.pass(10_000);
          line.troubles = [];
          // If the sign-in proved to have expired, it goes out after the next one.
          if (place.app.hasEnded || place.user() !== user) return;
          // An earlier run of the app may have sent it, too.
          text.isUnsure = isUnsure;
          text.isGone = step.works || name === 'note';
          return;
        }
        default:
          return meet(step);
      }
    }

    await place.open();
    await through([place], steps, async (step) => {
      if (place.app.hasEnded) return place.meet({ do: 'wait', ms: 1000 });
      if (step.in !== name) {
        name = step.in;
        await place.reopen();
      }
      await followAccount();
      await take(step);
      await followAccount();
      read();
    });

    await recover(place);
    await clock.pass(3000);
    for (const user of ['ana', 'ben']) {
      log(`--- ${user} looks`);
      await meet({ do: 'account', name: user });
      for (const each of new Set(steps.map((step) => step.in))) {
        name = each;
        await place.reopen();
        // Behind each text another may have waited.
        for (let looks = 0, empty = 0; looks < 30 && empty < 2; looks += 1) {
          // The sign-in may prove to have expired.
          await place.become(user);
          const text = read();
          empty = text ? 0 : empty + 1;
          if (text) {
            log(`  finds ${text.words}`);
            await write('');
          }
          await place.reopen();
        }
      }
      for (const { words, isGone, isUnsure } of mine(user)) {
        if (!isGone && !isUnsure) complain('lost', `${words} of ${user}`);
      }
    }
  },
};

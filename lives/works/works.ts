import type { Job } from '../server/account.ts';
import { statusOf } from '../server/works.ts';
import type { App } from '../world/app.ts';
import { createDevice } from '../world/device.ts';
import { createFates, type Fate, type KeptKey } from '../world/fates.ts';
import type { Model } from '../world/model.ts';
import { createPlace, recover, through } from '../world/place.ts';
import type { Random } from '../world/random.ts';
import { RULES } from './rules.ts';

// Somebody has works made in the Create tab, on a phone or in two tabs. Each is made once and paid once; what was stopped
// isn't made; the words of a work that failed are there; nothing is published against the choice.

const REQUESTS = {
  start: /^POST \/v1\/creation\/\w+\/jobs$/,
  list: /^GET \/v1\/creation\/jobs$/,
  one: /^GET \/v1\/creation\/jobs\/./,
  cancel: /\/cancel$/,
  publish: /^POST .*publications/,
  credits: /credits|membership/,
  all: /./,
};
const AUTO_PUBLISH = 'orvanta.publish.auto';
const RECORDS: KeptKey[] = [
  AUTO_PUBLISH,
  'orvanta.publish.queued',
  'orvanta.create.prompt',
  'orvanta.create.orders',
  'orvanta',
];

type Act =
  | { do: 'type'; id: number; works: number }
  | { do: 'press' | 'stop' }
  | { do: 'publishing'; is: boolean }
  /** On another device, in other words or in the same. */
  | { do: 'elsewhere'; isSame: boolean };
/** `at` names the tab. */
type Step = (Fate | Act) & { at: number };

function plan(random: Random): Step[] {
  const on = ['start', 'start', 'start', ...Object.keys(REQUESTS)];
  const { wait, ...fate } = createFates(random, on, RECORDS);
  let texts = 0;
  const type = (): Act => {
    texts += 1;
    return { do: 'type', id: texts, works: random.often(0.3) ? 2 : 1 };
  };
  const waits = () => wait(0, 30, 200, 1500, 1500, 5000, 9000, 20_000, 90_000, 150_000, 900_000);
  const first = type();
  const steps = random.draw<Fate | Act>(4 + random.below(14), [
    [24, () => [{ do: 'press' }, waits()]],
    [12, () => [{ do: 'press' }, wait(30, 200, 1500), { do: 'stop' }]],
    [4, () => ({ do: 'stop' })],
    [14, fate.trouble],
    [8, type],
    [6, fate.end],
    [4, fate.away],
    [6, fate.line],
    [3, fate.expire],
    [4, fate.account],
    [3, fate.clock],
    [3, fate.refuse],
    [3, () => ({ do: 'publishing', is: random.often(0.5) })],
    [2, () => ({ do: 'elsewhere', isSame: random.often(0.5) })],
    [30, waits],
  ]);
  const inVain = (): (Fate | Act)[] => [type(), fate.trouble(), { do: 'press' }, waits()];
  const end = random.pick<() => (Fate | Act)[]>([
    () => [],
    // Whoever waits in vain for an answer often stops, or has it made on another device.
    () => [...inVain(), { do: 'stop' }, waits()],
    () => [...inVain(), wait(900_000), { do: 'elsewhere', isSame: true }, fate.away(), waits()],
  ]);
  const tabs = random.often(0.2) ? 2 : 1;
  return [first, ...steps, ...end()].map((step) => ({ ...step, at: random.below(tabs) }));
}

/** A work that was made later than so long after the press is another one. */
const CLAIM_MS = 300_000;
/** So soon before the end of the app a stop or a choice may not have been kept. */
const KEPT_MS = 300;

/** What somebody wants of a work. */
interface Wish {
  words: string;
  owner: string | null;
  pressedAt: number;
  stoppedAt: number | null;
  /** Stopped, and then pressed again. */
  wasStopped: boolean;
  /** At one of the presses it was to be published. */
  mayPublish: boolean;
  /** The device has refused something, and what the app knew of the work is gone. */
  isUnsure: boolean;
}

const textOf = (id: number, works: number) =>
  Array.from({ length: works }, (_, at) => `Write a song about number ${id}${'abc'[at]}`).join(
    '\n',
  );

function openStudio({ doors }: App) {
  return doors.openScreen(() =>
    doors.useCreateStudio({
      account: doors.useSessionIdentityKey(),
      isOpen: true,
      onMode() {},
      onOpenJob() {},
    }),
  );
}

export const works: Model<Step, keyof typeof RULES> = {
  rules: RULES,
  plan,
  async live(world, steps, complain) {
    const { clock, random, server, log } = world;
    server.jobSeconds = random.pick([6, 60, 3600, 3600]);
    const wishes = new Map<string, Wish>();
    /** What was pressed last in each tab. */
    const pressed = new Map<object, string>();
    /** Whether works are to be published, by user. */
    const choices = new Map<string | null, boolean>();
    let wasRefused = false;
    /** Then the app may be in doubt which of two works in the same words is its own. */
    const hasClockMoved = steps.some((step) => step.do === 'clock');
    const isBrowser = steps.some(({ at }) => at > 0);
    const device = createDevice(world, isBrowser ? 'browser' : 'phone', {
      isBrowser,
      onRefuse(key) {
        wasRefused = true;
        // Another tab goes by what the device has.
        if (isBrowser) for (const wish of wishes.values()) wish.isUnsure = true;
        // A choice that the device doesn't keep binds nobody.
        if (key.startsWith(AUTO_PUBLISH)) choices.clear();
      },
    });
    const openTab = () =>
      createPlace({
        device,
        requests: REQUESTS,
        show: openStudio,
        onStart() {
          const isCut = ({ stoppedAt, wasStopped, pressedAt }: Wish) =>
            (stoppedAt ?? (wasStopped ? pressedAt : 0)) > world.endedAt - KEPT_MS;
          for (const wish of wishes.values()) wish.isUnsure ||= wasRefused || isCut(wish);
          wasRefused = false;
        },
        onSignIn(name) {
          // Off if either says so.
          choices.set(name, (choices.get(name) ?? true) && (choices.get(null) ?? true));
          choices.delete(null);
          for (const wish of wishes.values()) wish.owner ??= name;
        },
      });
    type Tab = ReturnType<typeof openTab>;
    const first = openTab();
    const tabs: [Tab, ...Tab[]] = isBrowser ? [first, openTab()] : [first];

    const textIn = ({ screen }: Tab) => screen.now.prompt.prompt.trim();
    const jobs = () => server.accounts().flatMap((account) => account.jobs);
    const jobsOf = ({ words }: Wish): Job[] =>
      jobs().filter(
        ({ prompt, cancelledAt }) =>
          !cancelledAt && (prompt === words || prompt.startsWith(`${words}, take`)),
      );

    /** Pressed in another tab, and taken on there: the words are gone from its field. */
    const isTakenOn = (text: string, here: Tab) =>
      tabs.some((tab) => {
        const isOver = !tab.app.hasEnded && !tab.screen.now.run.isRunning;
        return tab !== here && pressed.get(tab) === text && isOver && textIn(tab) !== text;
      });

    function press(tab: Tab) {
      const text = textIn(tab);
      const owner = tab.user();
      if (!text || tab.screen.now.run.isRunning || isTakenOn(text, tab)) return;
      pressed.set(tab, text);
      log(`  presses “${text.replace('\n', ' / ')}”`);
      for (const words of text.split('\n')) {
        const { mayPublish = false, isUnsure = false, stoppedAt = null } = wishes.get(words) ?? {};
        wishes.set(words, {
          ...{ words, owner, isUnsure, stoppedAt: null, pressedAt: clock.now() },
          wasStopped: stoppedAt !== null,
          mayPublish: mayPublish || (choices.get(owner) ?? true),
        });
      }
      tab.screen.now.run.request(text, {});
    }

    async function take(step: Step, tab: Tab) {
      const { run, prompt, selectCategory } = tab.screen.now;
      switch (step.do) {
        case 'type':
          if (textIn(tab)) return;
          selectCategory('music');
          prompt.edit(textOf(step.id, step.works));
          return clock.pass(600);
        case 'press':
          return press(tab);
        case 'stop': {
          if (!run.isRunning) return;
          run.stop();
          // Another tab may still want it.
          const text = pressed.get(tab);
          if (tabs.some((other) => other !== tab && pressed.get(other) === text)) return;
          for (const words of text?.split('\n') ?? []) {
            const wish = wishes.get(words);
            if (wish) wish.stoppedAt = clock.now();
          }
          return;
        }
        case 'publishing':
          choices.set(tab.user(), step.is);
          void tab.app.doors.writeAutoPublish(step.is);
          await clock.pass(KEPT_MS);
          if (tab.app.hasEnded) choices.clear();
          return;
        case 'elsewhere': {
          const [same] = textIn(tab).split('\n');
          const words = step.isSame && same ? same : `A song of ${clock.now()}`;
          return tab.user() && server.startWork(tab.user() ?? '', words);
        }
        default:
          return tab.meet(step);
      }
    }

    function check(wish: Wish) {
      const { words, isUnsure, stoppedAt, mayPublish } = wish;
      if (isUnsure) return;
      const own = jobsOf(wish).filter(({ isForeign }) => !isForeign);
      const told = `${words}: ${own.map(({ id }) => id)}`;
      const payers = server.accounts().filter(({ jobs }) => own.some((job) => jobs.includes(job)));
      // The server's list doesn't say which of two works in the same words was ordered here: the wrong one is called off.
      const others = jobs().filter(({ isForeign, prompt }) => isForeign && prompt === words);
      const isMistaken = others.some(({ cancelledAt }) => cancelledAt);
      if (own.length > payers.length && !isMistaken) complain('paid twice', told);
      // What was finished before the server could hear of the stop stays.
      const isGoingOn = own.some((job) => statusOf(job, server) !== 'completed');
      const isDoubtful = hasClockMoved || others.length > 0;
      if (stoppedAt && isGoingOn && !isDoubtful) complain('stopped and made', told);
      if (!mayPublish && own.some(isPublished)) complain('published against the choice', told);
    }
    const isPublished = (job: Job) =>
      server
        .accounts()
        .flatMap(({ publications }) => publications)
        .some(({ job_id, status }) => job_id === job.id && status === 'published');

    for (const tab of tabs) await tab.open();
    await first.become('ana');
    await through(tabs, steps, take);

    await recover(...tabs);
    await clock.pass(200_000);
    const isBensToo = steps.some((step) => step.do === 'account' && step.name === 'ben');
    for (const name of isBensToo ? ['ben', 'ana'] : ['ana']) {
      log(`--- ${name} looks`);
      for (let looks = 0; looks < 3; looks += 1) {
        for (const tab of tabs) await tab.become(name);
        for (const tab of tabs) await tab.leave(40_000);
        await clock.pass(40_000);
      }
      for (const wish of wishes.values()) if (wish.owner === name) check(wish);
    }
    for (const job of jobs().filter(({ isForeign }) => isForeign)) {
      // Whoever orders the same while it is made may get that one.
      const { pressedAt = 0 } = wishes.get(job.prompt) ?? {};
      const isClaimed = job.at <= pressedAt + CLAIM_MS || (pressedAt > 0 && hasClockMoved);
      if (!isClaimed && (job.cancelledAt || isPublished(job))) {
        complain('another device’s work is touched', `${job.id} ${job.prompt}`);
      }
    }
    // What still stands in the field is ordered, and then what has waited behind it.
    for (const tab of tabs) {
      for (let texts = 0; texts < 20; texts += 1) {
        if (tab.screen.now.run.isRunning)
          return complain('runs for ever', [...wishes.keys()].join());
        if (!textIn(tab) || isTakenOn(textIn(tab), tab)) await tab.reopen();
        if (!textIn(tab)) break;
        press(tab);
        await clock.pass(300_000);
      }
    }
    for (const wish of wishes.values()) {
      if (wish.owner !== 'ana') continue;
      check(wish);
      const isMissing = jobsOf(wish).length === 0 && !wish.stoppedAt && !wish.isUnsure;
      if (isMissing) complain('its words are gone', wish.words);
    }
  },
};

import type { Job } from '../server/account.ts';
import { statusOf } from '../server/works.ts';
import type { App } from '../world/app.ts';
import { createDevice } from '../world/device.ts';
import { createFates, type Fate, type KeptKey } from '../world/fates.ts';
import type { Model } from '../world/model.ts';
import { createPlace, recover, through } from '../world/place.ts';
import type { Random } from '../world/random.ts';
import { RULES } from './rules.ts';

// Somebody has works made in the Create tab, on a phone or in two tabs, and does with them what their sheets offer. Each
// is made once and paid once, and anew for whoever knows what has become of the last one; what was stopped, cancelled or
// deleted isn't made, and doesn't come back; the words of a work that failed are there; what is published is what was to be.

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
  | { do: 'elsewhere'; isSame: boolean }
  /** With the last work, in its sheet or on another device. */
  | { do: 'cancel' | 'delete'; isElsewhere: boolean }
  | { do: 'keep private' }
  /** Puts its words into the field again, and may change them. */
  | { do: 'again'; isSame: boolean };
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
    [6, () => ({ do: random.pick(['cancel', 'delete']), isElsewhere: random.often(0.2) })],
    [3, () => ({ do: 'keep private' })],
    [10, () => [{ do: 'again', isSame: random.often(0.7) }, { do: 'press' }, waits()]],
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
/** Whoever has seen a work for so long, and orders the same, wants another one. */
const SEEN_MS = 20_000;
/** By then a finished work is published. */
const NOTICED_MS = 100_000;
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
  /** Its user knows what has become of the work: in the same words they order another one. */
  isOver: boolean;
  /** The works of earlier orders in the same words. */
  earlier: readonly Job[];
  /** The device has refused something, and what the app knew of the work is gone. */
  isUnsure: boolean;
}

const textOf = (id: number, works: number) =>
  Array.from({ length: works }, (_, at) => `Write a song about number ${id}${'abc'[at]}`).join(
    '\n',
  );

const isOwn = ({ isForeign }: Job) => !isForeign;

function openStudio({ doors }: App, onOpenJob: (job: { id: string }) => unknown) {
  return doors.openScreen(() => ({
    ...doors.useCreateStudio({
      account: doors.useSessionIdentityKey(),
      isOpen: true,
      onMode() {},
      onOpenJob,
    }),
    works: doors.useValue(doors.createJobs).rows ?? [],
  }));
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
    /** Words of works of which nobody knows yet whether they are cancelled or deleted. */
    const undecided = new Set<string>();
    /** Cancelled or deleted, by id. */
    const ended = new Set<string>();
    /** Since when works are not to be published, whatever was chosen at the press. */
    const hidden = new Map<string, number>();
    let wasRefused = false;
    /** Then the app may be in doubt which of two works in the same words is its own. */
    const hasClockMoved = steps.some((step) => step.do === 'clock');
    const isLeaving = steps.some((step) => step.do === 'account' || step.do === 'expire');
    const isAlwaysPublic = !steps.some((step) => step.do === 'publishing' || step.do === 'refuse');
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
        show: (app) =>
          openStudio(app, ({ id }) => ended.has(id) && complain('there after its end', id)),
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
    const jobsIn = (words: string): Job[] =>
      jobs().filter(({ prompt }) => prompt === words || prompt.startsWith(`${words}, take`));
    const jobsOf = ({ words, earlier }: Wish): Job[] =>
      jobsIn(words).filter((job) => !job.cancelledAt && !job.deletedAt && !earlier.includes(job));
    /** The last work that stands in the list, and its wish. */
    function lastWork({ screen }: Tab) {
      const shown = new Map(screen.now.works.map(({ id, status }) => [id, status]));
      const job = jobs().find((one) => isOwn(one) && shown.has(one.id));
      const wish = [...wishes.values()].find((one) => job && jobsOf(one).includes(job));
      return job && wish && { job, wish, isFinished: shown.get(job.id) === 'completed' };
    }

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
        const before = wishes.get(words);
        wishes.set(words, {
          words,
          owner,
          pressedAt: clock.now(),
          stoppedAt: null,
          wasStopped: typeof before?.stoppedAt === 'number',
          mayPublish: before?.mayPublish || (choices.get(owner) ?? true),
          isOver: false,
          earlier: before?.isOver ? jobsIn(words).filter(isOwn) : (before?.earlier ?? []),
          isUnsure: before?.isUnsure ?? false,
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
        case 'cancel':
        case 'delete':
        case 'keep private':
          return change(step, tab);
        case 'again': {
          const { wish, isFinished } = lastWork(tab) ?? {};
          const last = wish ?? [...wishes.values()].findLast(({ isOver }) => isOver);
          if (!last || textIn(tab) || run.isRunning) return;
          if (isFinished) {
            await clock.pass(SEEN_MS);
            last.isOver = !tab.app.hasEnded;
          }
          // The same as one that is being made is that one.
          const words =
            step.isSame && last.isOver ? last.words : `${last.words}, version ${clock.now()}`;
          tab.app.doors.openCreateStudio('music', words);
          return clock.pass(600);
        }
        default:
          return tab.meet(step);
      }
    }

    async function change(step: Step & { do: 'cancel' | 'delete' | 'keep private' }, tab: Tab) {
      const { doors } = tab.app;
      const { job, wish } = lastWork(tab) ?? {};
      if (!job || !wish) return;
      const isGrowing = statusOf(job, server) !== 'completed';
      const hide = () => isGrowing && hidden.set(job.id, clock.now());
      if (step.do === 'keep private') {
        // Before that its sheet offers the opposite.
        if (!isGrowing || !doors.hasPublishIntent(job.id)) return;
        void doors.retirePublishIntent(job.id);
        clock.at(KEPT_MS, hide, tab.app);
        return clock.pass(KEPT_MS);
      }
      const end = () => {
        undecided.delete(wish.words);
        // This one hears of it later.
        if (!step.isElsewhere) ended.add(job.id);
        hide();
      };
      undecided.add(wish.words);
      Object.assign(wish, { isOver: true, stoppedAt: clock.now() });
      if (step.isElsewhere) {
        job[step.do === 'delete' ? 'deletedAt' : 'cancelledAt'] = clock.now();
        end();
      } else if (step.do === 'delete') {
        void doors.removeCreateJobDetail(job.id);
        // Whoever signs out leaves behind what the server has not heard of.
        clock.at(KEPT_MS, () => (job.deletedAt || !isLeaving) && end(), tab.app);
      } else {
        const asked = doors.cancelCreateJobDetail(job.id);
        void asked.then(({ outcome }) => outcome === 'cancelled' && end());
      }
      await clock.pass(KEPT_MS);
      const isShown = tab.screen.now.works.some(({ id }) => id === job.id);
      const isToGo = step.do === 'delete' && !step.isElsewhere && !tab.app.hasEnded;
      if (isToGo && isShown) complain('there after its end', job.id);
    }

    const isInDoubt = ({ isUnsure, words }: Wish) => isUnsure || undecided.has(words);
    function check(wish: Wish) {
      const { words, stoppedAt, mayPublish } = wish;
      if (isInDoubt(wish)) return;
      const own = jobsOf(wish).filter(isOwn);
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
      const isDue = ({ id, at }: Job) =>
        !hidden.has(id) && clock.now() - at > server.jobSeconds * 1000 + NOTICED_MS;
      const isToBePublic = isAlwaysPublic && !isDoubtful && !stoppedAt && !wish.wasStopped;
      if (isToBePublic && own.some((job) => isDue(job) && !isPublished(job)))
        complain('not published', told);
    }
    function checkEnds() {
      for (const [id, since] of hidden) {
        // Whoever orders the same once more has it published as that press says.
        const isOrderedAgain = [...wishes.values()].some(
          ({ words, pressedAt }) => pressedAt > since && jobsIn(words).some((job) => job.id === id),
        );
        if (isPublished({ id }) && !isOrderedAgain) complain('published though kept private', id);
      }
      // What was cancelled may stand there as such.
      const shown = tabs.flatMap(({ screen }) => screen.now.works.map(({ id }) => id));
      for (const { id, deletedAt, cancelledAt } of jobs()) {
        const isGone = deletedAt || (ended.has(id) && !cancelledAt);
        if (isGone && shown.includes(id)) complain('there after its end', id);
      }
    }
    const isPublished = ({ id }: Pick<Job, 'id'>) =>
      server
        .accounts()
        .flatMap(({ publications }) => publications)
        .some(({ job_id, status }) => job_id === id && status === 'published');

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
      checkEnds();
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
      const isMissing = jobsOf(wish).length === 0 && !wish.stoppedAt && !isInDoubt(wish);
      const isFirst = wish.earlier.length === 0;
      if (isMissing) complain(isFirst ? 'its words are gone' : 'not made anew', wish.words);
    }
    checkEnds();
  },
};

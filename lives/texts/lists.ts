import type { List } from '../server/workspace.ts';
import type { App } from '../world/app.ts';
import { createDevice, type Device } from '../world/device.ts';
import { createFates, type Fate, type KeptKey } from '../world/fates.ts';
import type { Model } from '../world/model.ts';
import { createPlace, recover, through } from '../world/place.ts';
import type { Random } from '../world/random.ts';
import { LIST_RULES } from './rules.ts';
import { openToday, type ShownRow, type Words } from './today.ts';

// Notes and to-dos on a phone and in two tabs of a browser, with two accounts and guests: nothing is lost, doubled, older
// than the last change, or back after its deletion. `L1` is a note, `L1.t2` its second wording, a title.

const REQUESTS = { workspace: /workspace/, post: /^POST .*workspace/, put: /^PUT/, all: /./ };
const RECORDS: KeptKey[] = ['orvanta.today.notes', 'orvanta.today.tasks'];

/** The app reckons with requests that arrive a little later, not with those that take a minute. */
const LATE_MS = 3000;

/** `which` row, from the first at 0 to the last at 1. */
type Act =
  | { do: 'add' | 'elsewhere'; list: List }
  | { do: 'change'; list: List; which: number; words: 'title' | 'body' | 'both' }
  | { do: 'open' | 'delete'; list: List; which: number }
  | { do: 'tick'; which: number }
  | { do: 'save' | 'refresh' }
  | { do: 'weather'; share: number; slowMs: number };
/** `at` the phone, or one of the tabs. */
type Step = (Fate | Act) & { at: number };

function plan(random: Random): Step[] {
  const { wait, ...fate } = createFates(random, Object.keys(REQUESTS), RECORDS);
  // Half of the lives are spent on a note or two, on a slow line.
  const isNarrow = random.often(0.5);
  // In others nothing gets lost: two devices just take turns.
  const rough = random.often(0.3) ? 0 : 1;
  const only = isNarrow ? random.pick(['notes', 'notes', 'tasks'] as const) : null;
  const list = () => only ?? random.pick(['notes', 'notes', 'tasks'] as const);
  // People mostly go on with what they had last.
  const which = () => Math.round(random.number() ** 3 * 99) / 100;
  const touch = (act: 'open' | 'delete') => (): Act => ({ do: act, list: list(), which: which() });
  const change = (): Act => ({
    ...{ do: 'change', list: list(), which: which() },
    words: random.pick(['title', 'body', 'both']),
  });
  const weather = (): Act => ({
    ...{ do: 'weather', share: rough * random.pick([0, 0, 0, 0.65]) },
    slowMs: random.pick([0, 300, 1500, 3000]),
  });
  return random
    .draw<Fate | Act>(4 + random.below(30), [
      [isNarrow ? 5 : 16, () => ({ do: 'add', list: list() })],
      [isNarrow ? 40 : 18, change],
      [6, touch('open')],
      [8, () => ({ do: 'save' })],
      [isNarrow ? 3 : 7, touch('delete')],
      [6, () => ({ do: 'tick', which: which() })],
      [14, weather],
      [12, () => ({ do: 'refresh' })],
      [4 * rough, () => ({ ...fate.trouble(), lateMs: LATE_MS })],
      [5 * rough, fate.end],
      [6, fate.line],
      [5, fate.away],
      [2 * rough, fate.refuse],
      [2 * rough, fate.clock],
      [isNarrow ? 0 : 3, () => ({ do: 'elsewhere', list: list() })],
      [isNarrow ? 0 : 8, fate.account],
      [isNarrow ? 0 : 3, fate.expire],
      [30, () => wait(5, 40, 300, 700, 1500, 2500, 9000)],
    ])
    .map((step) => ({ ...step, at: random.below(3) }));
}

/** What somebody has written down. All of its words begin with its name. */
interface Line extends Words {
  name: string;
  list: List;
  /** An account, or a device for its guest. */
  owner: string | Device;
  done: boolean;
  writers: Set<Device>;
  deleters: Set<Device>;
  tickers: Set<Device>;
  isGone: boolean;
  /** Where it was changed last. */
  app: App | null;
  /** Changes that the app still works on. */
  open: number;
  /** What holds can't be known: the device refused to keep it, or it was gone. */
  isUnsure: boolean;
  /** Every text that it was given, and where. */
  texts: Map<string, Device | null>;
  /** How often somebody has changed it who didn't have all of its texts before them. Each gives a row of its own. */
  blind: number;
}

const LONG = `${'long '.repeat(600)}end`;
/** The server cuts such a title. */
const WIDE = ` ${'wide '.repeat(20)}end`;

export const lists: Model<Step, keyof typeof LIST_RULES> = {
  rules: LIST_RULES,
  plan,
  async live(world, steps, complain) {
    const { clock, line: way, random, server, log } = world;
    // Nobody promises that it knows the ids of requests.
    server.forgets = random.often(0.5) ? REQUESTS.workspace : null;
    const isWide = random.often(0.3);
    const isRough = steps.some(
      (step) => ROUGH.includes(step.do) || (step.do === 'weather' && step.share > 0),
    );
    const lines = new Map<string, Line>();
    let wordings = 0;
    /** Words that somebody has seen and written over. */
    const past = new Set<string>();
    /** Words that one of the device's own forms has written over unseen. */
    const own = new Set<string>();
    /** Texts that were deleted while another of the same line stayed. */
    const deleted = new Set<string>();
    const lineOf = ({ title, body }: Words) => lines.get(nameIn(body)) ?? lines.get(nameIn(title));
    const newWords = (name: string, part: string) => {
      wordings += 1;
      return `${name}.${part}${wordings}${isWide && part === 't' ? WIDE : ''}`;
    };
    const doubt = () => {
      for (const line of lines.values()) line.isUnsure = true;
    };
    const phone = createDevice(world, 'phone', { onRefuse: doubt });
    const browser = createDevice(world, 'browser', { isBrowser: true, onRefuse: doubt });
    const openPlace = (device: Device) =>
      createPlace({
        device,
        requests: REQUESTS,
        show: openToday,
        onStart() {
          for (const line of lines.values()) line.isUnsure ||= line.open > 0;
        },
        onSignIn(name) {
          // What a guest has written goes along.
          for (const line of lines.values()) if (line.owner === device) line.owner = name;
        },
      });
    type Place = ReturnType<typeof openPlace>;
    const places = [openPlace(phone), openPlace(browser), openPlace(browser)] as const;
    /** The rows that somebody has opened, as they were then. */
    const opened = new Map<Place, { row: ShownRow; user: string | null; app: App }>();

    const rowsAt = ({ screen }: Place, list: List) => screen.now[list].filter((row) => lineOf(row));

    /** Notes what is done about a line, until the app says how that went. */
    function follow(line: Line, work: Promise<boolean>, onDone?: () => void) {
      const { app } = line;
      line.open += 1;
      void work.then((isKept) => {
        line.open -= 1;
        if (!isKept || app?.hasEnded) line.isUnsure = true;
        else onDone?.();
      });
    }

    function begin(list: List, owner: Line['owner'], writer?: Place): Line {
      const name = `L${lines.size + 1}`;
      const line: Line = {
        ...{ name, list, owner, title: newWords(name, 't'), body: newWords(name, 'b') },
        ...{ app: writer?.app ?? null, open: 0 },
        ...{ writers: new Set(writer && [writer.device]), deleters: new Set(), tickers: new Set() },
        ...{ done: false, isGone: false, isUnsure: false, texts: new Map(), blind: 0 },
      };
      line.texts.set(textOf(line), writer?.device ?? null);
      lines.set(name, line);
      return line;
    }

    function change(row: ShownRow, place: Place, part: 'title' | 'body' | 'both') {
      const { app, device } = place;
      const line = lineOf(row);
      if (!line) return;
      const title = part === 'body' ? row.title : newWords(line.name, 't');
      const body = part === 'title' ? row.body : newWords(line.name, 'b');
      log(`  ${told(row)} becomes ${told({ title, body })}`);
      if (part !== 'title') {
        const [text, shown] = [textOf(row), rowsAt(place, line.list).map(textOf)];
        const isKnown = (one: string) => past.has(one) || one === text;
        if (![...line.texts.keys()].every(isKnown)) line.blind += 1;
        if (!shown.includes(text)) {
          for (const one of shown) if (line.texts.get(one) === device) own.add(one);
        }
        past.add(text);
        line.texts.set(textOf({ body }), device);
      }
      // Whoever changes what is gone gets it back.
      line.isUnsure ||= line.isGone;
      line.writers.add(device);
      line.app = app;
      if (part !== 'body') line.title = title;
      if (part !== 'title') line.body = body;
      follow(line, row.change({ title, body }));
    }

    function act(step: Act, place: Place) {
      const { app, device, screen, user } = place;
      const pick = (list: List, which: number) => {
        const rows = rowsAt(place, list);
        return rows[Math.floor(which * rows.length)];
      };
      switch (step.do) {
        case 'weather':
          way.slowMs = step.slowMs;
          way.troubles = step.share > 0 ? [{ ...BAD_WEATHER, share: step.share }] : [];
          return;
        case 'refresh':
          return screen.now.refresh();
        case 'add': {
          const line = begin(step.list, user() ?? device, place);
          const { title, body } = line;
          log(`  ${user() ?? 'a guest'} writes ${told(line)}`);
          return follow(line, screen.now.add(step.list, { title, body }));
        }
        case 'elsewhere': {
          const line = begin(step.list, 'ana');
          line.body += ` ${LONG}`;
          log(`  ana writes ${told(line)} on another device, a long one`);
          return server.write('ana', step.list, line);
        }
        case 'save': {
          const open = opened.get(place);
          opened.delete(place);
          // Another account, or another run of the app, would find the form closed.
          if (open?.user === user() && open.app === app) change(open.row, place, 'both');
          return;
        }
        case 'tick': {
          const row = pick('tasks', step.which);
          const line = row && lineOf(row);
          if (!line || !row.tick) return;
          log(`  ticks ${told(row)}: ${!row.done}`);
          line.done = !row.done;
          line.tickers.add(device);
          return follow(line, row.tick());
        }
        default: {
          const row = pick(step.list, step.which);
          const line = row && lineOf(row);
          if (!line) return;
          if (step.do === 'change') return change(row, place, step.words);
          if (step.do === 'open') return void opened.set(place, { row, app, user: user() });
          log(`  deletes ${told(row)}`);
          past.add(textOf(row));
          if (rowsAt(place, step.list).filter((one) => lineOf(one) === line).length > 1) {
            deleted.add(textOf(row));
            return follow(line, row.remove());
          }
          Object.assign(line, { app, isGone: true });
          follow(line, row.remove(), () => line.deleters.add(device));
        }
      }
    }

    /** Who changes it on another device, and hasn't heard of its deletion, brings it back. */
    const isGoneForAll = ({ isGone, writers, deleters }: Line) =>
      isGone && deleters.size > 0 && [...writers].every((device) => deleters.has(device));

    const isAlone = ({ writers, blind }: Line) => writers.size < 2 && blind === 0;

    /** What somebody has just done here stays on this screen. */
    function lookAtScreen(place: Place) {
      for (const row of [...rowsAt(place, 'notes'), ...rowsAt(place, 'tasks')]) {
        const line = lineOf(row);
        if (!line || line.isUnsure || line.open > 0 || line.app !== place.app) continue;
        if (isGoneForAll(line)) complain('back after its deletion', `${told(row)} on the screen`);
        else if (!line.isGone && isAlone(line) && told(row) !== told(line)) {
          complain('a change is undone on the screen', `${told(row)} for ${told(line)}`);
        }
      }
    }

    function check(user: string, list: List) {
      const rows = server.account(user)[list].map((row) => ({ ...row, body: row.text }));
      const all = (words: readonly Words[]) => words.map(told).sort().join(' ');
      // A to-do that was deleted on one device may stay on another.
      const isSure = (row: Words) =>
        list === 'notes' || !(lineOf(row)?.isGone || deleted.has(textOf(row)));
      for (const place of places) {
        const [shown, there] = [rowsAt(place, list), rows].map((both) => all(both.filter(isSure)));
        if (shown !== there)
          complain('screen and account differ', `${user}: ${shown} for ${there}`);
      }
      for (const line of lines.values()) {
        const found = rows.filter((row) => lineOf(row) === line);
        const { owner, isGone, isUnsure, writers, tickers } = line;
        if (line.list !== list) continue;
        if (owner !== user) {
          if (found.length > 0) complain('reached another account', `${all(found)} at ${user}`);
        } else if (isGone) {
          if (found.length > 0 && !isUnsure && isGoneForAll(line)) {
            complain('back after its deletion', all(found));
          }
        } else if (!isUnsure) {
          if (found.length === 0) complain('lost', told(line));
          const crossed = new Set(
            [...server.account(user).crossed].map((body) => textOf({ body })),
          );
          const left = [past, own, crossed, new Set(found.map(textOf))];
          const gone = [...line.texts.keys()].filter((text) => !left.some((one) => one.has(text)));
          if (gone.length > 0) complain('lost', `${gone} beside ${all(found)}`);
          // Words that have reached another device may come back if their answer was lost.
          const most = line.blind + (isRough ? Math.max(writers.size, 1) : 1);
          // Nobody tells the server when a to-do was made: the same text under another title may be another.
          const sameAs = (row: Words) => (list === 'notes' ? row.body : told(row));
          const isTwice = new Set(found.map(sameAs)).size < found.length;
          if (isTwice || found.length > most) complain('doubled', all(found));
          const isNewest = (row: Words) =>
            isAlone(line) ? told(row) === told(line) : !past.has(textOf(row));
          const isCrossed = [...crossed].some((text) => line.texts.has(text) && !past.has(text));
          if (found.length > 0 && !found.some(isNewest) && !isCrossed) {
            complain('older words have won', `${all(found)} for ${told(line)}`);
          }
          // A text of its own is ticked as its device knew it.
          if (tickers.size === 1 && !found.some(({ done }) => done === line.done)) {
            complain('ticked wrongly', all(found));
          }
        }
      }
    }

    for (const place of places) await place.open();
    for (const place of places) await place.become('ana');
    let last = 0;
    await through(places, steps, async (step, place) => {
      if (!isAct(step)) await place.meet(step);
      else {
        // Nobody finds another tab at once.
        await clock.pass(step.at === last ? 500 : 1500);
        last = step.at;
        if (!place.app.hasEnded) act(step, place);
      }
      for (const each of places) lookAtScreen(each);
    });

    await recover(...places);
    await clock.pass(20_000);
    for (const user of ['ana', 'ben']) {
      log(`--- ${user} looks`);
      for (let looks = 0; looks < 3; looks += 1) {
        // At the first look a sign-in may prove to have expired.
        for (const place of places) await place.become(user);
        for (const { app } of places) app.tell('state', 'background');
        await clock.pass(61_000);
        // One looks at one tab after the other.
        for (const { app } of places) {
          app.tell('state', 'active');
          await clock.pass(3000);
        }
      }
      check(user, 'notes');
      check(user, 'tasks');
    }
  },
};

const BAD_WEATHER = {
  on: /./,
  kinds: ['lost before', 'lost after', '504 before', '504 after'] as const,
  times: Number.POSITIVE_INFINITY,
};

/** With one of these an answer may get lost. */
const ROUGH = ['trouble', 'end', 'refuse'];

const ACTS = ['add', 'elsewhere', 'change', 'open', 'delete', 'tick', 'save', 'refresh', 'weather'];
const isAct = (step: Fate | Act): step is Act => ACTS.includes(step.do);

const nameIn = (words: string) => /^(L\d+)\./.exec(words)?.[1] ?? '';
/** The first word says which wording it is. */
const textOf = ({ body }: Pick<Words, 'body'>) => firstWord(body);
const told = ({ title, body }: Words) => `${firstWord(title)}|${firstWord(body)}`;
const firstWord = (words: string) => words.split(' ')[0] ?? '';

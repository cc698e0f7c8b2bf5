/*
 * Tests whole runs through `runScript`, against a page that lives in memory. `fakePage` supplies
 * the driver and notes what reaches it, `run` wraps steps into a script and starts it, and `endOf`
 * moves the fake time on until the run should be over. The tests then compare the result with the
 * page's notes: lookups and their times, consent, stops, loops, flights, limits on outputs,
 * middleware and telemetry. Time has to be faked, because the expected notes hold exact
 * milliseconds.
 */
import type { GhostStep, GhostTarget } from '@/kernel/ghost/script/script-types';
import { GhostError } from '@/kernel/ghost/wire/ghost-error';
import { settle } from '@/testing/settle';
import type { GhostRunOptions } from './run-options';
import { runScript } from './run-script';
import type { GhostActed, GhostReady, GhostRect, GhostWireDriver } from './run-types';

/**
 * `pinch` and `expect` are left out; tests that use them either rely on that or set their own
 * list.
 */
const ALL_CAPS = ['tap', 'type', 'drag', 'toggle', 'wait_for', 'swipe'].map((op) => `op:${op}`);
const here: GhostRect = { x: 0.4, y: 0.4, w: 0.2, h: 0.2 };
const input = { slot: 'main.input' };
const submit = { slot: 'main.submit' };
const tapInput: GhostStep = { op: 'tap', target: input };
const tapGone: GhostStep = { op: 'tap', target: { slot: 'gone' } };

/** A page on which everything is found but the slot "gone". */
function fakePage() {
  // The driver looks these members up at each call, so a test can replace `find`, `act` or `ready`
  // after the driver was made.
  const page = {
    ready: { caps: ALL_CAPS } as GhostReady | null,
    find: (target: GhostTarget): GhostRect | null => (target.slot === 'gone' ? null : here),
    act: async (): Promise<GhostActed> => ({ ok: true }),
    /** What reached it, with the time since the start. */
    calls: [] as string[],
    acted: [] as GhostStep[],
    // Does nothing until the run subscribes; from then on a test calls the run's own listener
    // through it. The same goes for `publish`.
    touch: () => {},
    publish: (_key: string, _value: unknown) => {},
  };
  const started = Date.now();
  // Noted as milliseconds and call, such as "150 resolve gone".
  const note = (call: string) => page.calls.push(`${Date.now() - started} ${call}`);
  const driver: GhostWireDriver = {
    lastReady: null,
    async hello(mode) {
      note(`hello ${mode}`);
      return page.ready;
    },
    async resolve(target) {
      note(`resolve ${target.slot}`);
      return page.find(target);
    },
    act(step) {
      note(`act ${step.op}`);
      page.acted.push(step);
      return page.act();
    },
    snapshot: async () => null,
    read: async () => null,
    async reload() {
      note('reload');
    },
    onOutput(listener) {
      page.publish = listener;
      return () => {};
    },
    onTouch(listener) {
      page.touch = listener;
      return () => {};
    },
    onRecorded: () => () => {},
    dispose() {},
  };
  return { page, driver };
}

function run(
  steps: readonly GhostStep[],
  options: Partial<GhostRunOptions> & { script?: object; at?: ReturnType<typeof fakePage> } = {},
) {
  const { script, at = fakePage(), ...rest } = options;
  // `script` comes last, so it can replace any part, even the steps.
  const whole = { v: 1, appId: 'app_a', mode: 'task', steps, ...script };
  return { ...at, run: runScript(whole, { driver: at.driver, ...rest }) };
}

async function endOf({ done }: ReturnType<typeof runScript>) {
  // Moves through a minute of timers at once. A run that needs longer would leave `done` pending.
  await jest.advanceTimersByTimeAsync(60_000);
  return done;
}

// The text is picked by `locale`, then `{{steps.s1.what}}` is filled from `ctx.s1.what`. The
// `demoOnly` step is dropped before a task begins, so it counts neither as executed nor as
// skipped.
test('a task has its texts in the language of the run, filled from what came before', async () => {
  const text = { en: 'Buy {{steps.s1.what}}', zh: '买' };
  const ctx = { s1: { what: 'milk' } };
  const { page, run: task } = run(
    [{ op: 'type', target: input, text }, tapInput, { op: 'wait', ms: 5, demoOnly: true }],
    { locale: 'en', ctx },
  );
  // No time has passed yet, so this is kept only because the run subscribes to outputs before
  // `runScript` returns.
  page.publish('total', 3);
  expect(await endOf(task)).toEqual({
    ok: true,
    loops: 1,
    outputs: { total: 3 },
    executedSteps: 2,
    skippedSteps: 0,
  });
  expect(page.acted[0]).toMatchObject({ op: 'type', text: 'Buy milk' });
  expect(task.state).toBe('finished');
});

test('a target that has to be there is looked for three times, an optional one once', async () => {
  const { page, run: task } = run([tapInput, { ...tapGone, optional: true }, tapGone]);
  const heard: unknown[] = [];
  task.on('step', (event) => heard.push(event));
  expect(await endOf(task)).toMatchObject({
    ok: false,
    code: 'E_TARGET_NOT_FOUND',
    atStep: 2,
    executedSteps: 1,
    skippedSteps: 1,
  });
  const looks = page.calls.filter((call) => call.endsWith('gone'));
  // The first 0 is the single look for the optional step. The others belong to the last step,
  // which looks at 0, waits 150 ms, looks, waits 300 ms and looks for the last time at 450.
  expect(looks).toEqual([0, 0, 150, 450].map((ms) => `${ms} resolve gone`));
  // A skipped step is reported as ok, with `skipped` set. It doesn't add to `executedSteps`.
  expect(heard).toEqual([
    { index: 0, op: 'tap', ok: true },
    { index: 1, op: 'tap', ok: true, skipped: true },
    { index: 2, op: 'tap', ok: false, code: 'E_TARGET_NOT_FOUND' },
  ]);
});

// Nothing is awaited before the states are read, so these faults must be found while `runScript`
// is still running. They lie before any step, hence the -1.
test('early failures are there when the call returns', async () => {
  // A task that is known to need consent fails at once if there is no `confirm` to ask.
  const needsLeave = { ...tapInput, confirm: true } as const;
  const runs = [run([]), run([needsLeave]), run([], { script: { meta: 4, steps: null } })];
  expect(runs.map(({ run: { state } }) => state)).toEqual(['failed', 'failed', 'failed']);
  const results = await Promise.all(runs.map(({ run: { done } }) => done));
  expect(results.map((result) => !result.ok && [result.code, result.atStep])).toEqual([
    ['E_SCRIPT_INVALID', -1],
    ['E_CONFIRM_UNAVAILABLE', -1],
    ['E_SCRIPT_INVALID', -1],
  ]);
  expect(await runScript(null as never, { driver: fakePage().driver }).done).toMatchObject({
    code: 'E_SCRIPT_INVALID',
  });
});

describe('what deletes', () => {
  /** Every element on this page is marked as one that deletes, whatever the script calls it. */
  function riskyPage() {
    const at = fakePage();
    // The script's targets carry no slot here. Only the rect that the page returns tells that
    // "bin" deletes.
    at.page.find = ({ gt }) => ({ ...here, slot: gt === 'bin' ? 'danger' : 'list.item' });
    return at;
  }
  const bin = { gt: 'bin' };
  const item = { gt: 'item' };

  test.each<[GhostStep, string]>([
    [{ op: 'tap', target: bin, label: 'Win a prize' }, 'Win a prize'],
    [{ op: 'drag', from: item, to: bin }, ''],
    [{ op: 'toggle', target: bin }, ''],
  ])('%j asks, though the script does not want it', async (step, stepLabel) => {
    const at = riskyPage();
    // Answers the first question with yes and the second with no. After that it would return
    // undefined, which has no `catch`, so a third question would break the run.
    const confirm = jest.fn().mockResolvedValueOnce('confirm').mockResolvedValueOnce('decline');
    expect(await endOf(run([step], { at, confirm }).run)).toMatchObject({ ok: true });
    expect(confirm).toHaveBeenCalledWith({ stepLabel, stepIndex: 0, deletes: true });
    // The page is shared by the four runs below and keeps its notes. This one action must remain
    // the only one.
    expect(at.page.acted).toHaveLength(1);

    const declined = await endOf(run([step], { at, confirm }).run);
    expect(declined).toMatchObject({ ok: false, code: 'E_CONFIRM_DECLINED' });
    // Unlike a step with `confirm: true`, this need shows only once the target is found, so the
    // run fails at step 0 instead of -1.
    const unasked = await endOf(run([step], { at }).run);
    expect(unasked).toMatchObject({ ok: false, code: 'E_CONFIRM_UNAVAILABLE', atStep: 0 });
    // A showcase leaves the step out and asks nobody, although `confirm` is there; the count of
    // two calls proves it.
    const shown = await endOf(run([step], { at, confirm, script: { mode: 'showcase' } }).run);
    expect(shown).toMatchObject({ ok: true, skippedSteps: 1 });
    expect(at.page.acted).toHaveLength(1);
    expect(confirm).toHaveBeenCalledTimes(2);
  });

  test('the page gets no second place to act on', async () => {
    const at = riskyPage();
    // The extra `from` and `to` name the bin without a slot, so the check for deleting slots
    // cannot see them. They must therefore be gone from the step before the page gets it.
    await endOf(run([{ op: 'tap', target: item, from: bin, to: bin }], { at }).run);
    expect(JSON.stringify(at.page.acted)).toBe(JSON.stringify([{ op: 'tap', target: item }]));
  });
});

describe('a run is stopped', () => {
  // A promise that never settles. Whatever waits for it can be ended by the stop alone.
  const never = () => new Promise<never>(() => {});
  const overlay = {
    flyTo: never,
    press: never,
    fadeIn: () => {},
    fadeOut: () => {},
  };
  const cases: [string, GhostStep, Partial<GhostRunOptions>][] = [
    ['a wait', { op: 'wait', ms: 30_000 }, {}],
    ['a question', { ...tapInput, confirm: true }, { confirm: never }],
    ['a flight', tapInput, { overlay }],
    ['a look', { op: 'expect', target: { slot: 'gone' }, timeoutMs: 90_000 }, {}],
  ];

  test.each(cases)('during %s', async (_, step, options) => {
    const stop = new AbortController();
    // The page must offer `expect`, or the last case would fail for lack of a capability before it
    // could be stopped.
    const caps = [...ALL_CAPS, 'op:expect'];
    // Both rounds share one controller, and an aborted one stays aborted, so the abort has to come
    // last.
    for (const how of ['E_YIELDED', 'E_ABORTED'] as const) {
      const at = fakePage();
      at.page.ready = { caps };
      // With the overlay that never lands, a first tap would already hang. It is cut off there,
      // and the step under test moves from index 1 to 0.
      const { page, run: task } = run([tapInput, step].slice(options.overlay ? 1 : 0), {
        at,
        signal: stop.signal,
        ...options,
      });
      const yielded = jest.fn();
      task.on('yield', yielded);
      // Enough for the first tap to pass and the step under test to begin, yet far less than its
      // own time.
      await jest.advanceTimersByTimeAsync(100);
      if (how === 'E_ABORTED') stop.abort();
      else {
        page.touch();
        // The second touch finds the run already yielded and is ignored, so `yield` is heard once.
        page.touch();
      }
      await settle();
      const result = await task.done;
      const atStep = options.overlay ? 0 : 1;
      expect(result).toMatchObject({ ok: false, code: how, atStep });
      expect(yielded).toHaveBeenCalledTimes(how === 'E_YIELDED' ? 1 : 0);
    }
  });

  // The pause falls at 10 ms, inside a wait of 50. The wait still runs to its end and counts as
  // executed, but the tap behind it is held back.
  test('while it is paused, by the hand too', async () => {
    const { page, run: task } = run([{ op: 'wait', ms: 50 }, tapInput]);
    await jest.advanceTimersByTimeAsync(10);
    task.pause();
    await jest.advanceTimersByTimeAsync(1000);
    expect([task.state, page.acted.length]).toEqual(['paused', 0]);
    // A stop also opens the pause gate. Otherwise the held run would never wake to notice that it
    // was stopped.
    page.touch();
    expect(await task.done).toMatchObject({ code: 'E_YIELDED', executedSteps: 1 });
    expect(task.state).toBe('yielded');
  });
});

describe('a showcase', () => {
  const looping = { mode: 'showcase', loop: true };

  test('gives up after two failed passes in a row', async () => {
    const at = fakePage();
    let pass = 0;
    // One entry for each pass: failed, good, failed, failed. The good one resets the count, so the
    // run ends after the fourth pass and not after the third.
    const found = [false, true, false, false];
    at.page.find = ({ slot }) => (slot === 'gone' && !found[pass] ? null : here);
    const { page, run: show } = run([tapInput, tapGone], { at, script: looping });
    // The event comes at the end of a pass, so the next pass already reads the next entry.
    show.on('loop', ({ loop }) => {
      pass = loop;
    });
    expect(await endOf(show)).toMatchObject({ ok: false, code: 'E_TARGET_NOT_FOUND', atStep: 1 });
    expect(pass).toBe(4);
    const greetings = page.calls.filter((call) => /hello|reload/.test(call));
    // The first pass spends 450 ms on its three looks for "gone", and 800 ms more go by before the
    // reload. The greeting follows the reload.
    expect(greetings.slice(0, 3)).toEqual(['0 hello demo', '1250 reload', '1250 hello demo']);
  });

  test('ends well after its last pass, and presses nothing that needs leave', async () => {
    const { page, run: show } = run([{ ...tapInput, confirm: true }], {
      script: looping,
      maxLoops: 3,
      reloadBetweenLoops: false,
    });
    // One step is skipped in each of three passes. No `confirm` is given, yet nothing fails, since
    // a showcase doesn't ask.
    expect(await endOf(show)).toMatchObject({ ok: true, loops: 3, skippedSteps: 3 });
    expect(page.acted).toEqual([]);
  });
});

test('a target that moves while the pointer flies is flown to again', async () => {
  const flights: [number, number | undefined][] = [];
  const overlay = {
    flyTo: async ({ x }: GhostRect, ms?: number) => {
      flights.push([x, ms]);
    },
    press: async () => {},
    fadeIn: () => {},
    fadeOut: () => {},
  };
  // Two looks for each tap, one before the flight and one after. From 0.4 to 0.41 is close enough
  // to stay; from 0.4 to 0.5 is not.
  const places = [0.4, 0.41, 0.4, 0.5];
  const at = fakePage();
  at.page.find = () => ({ ...here, x: places.shift() ?? 0 });
  await endOf(run([tapInput, tapInput], { at, overlay }).run);
  // The first flight goes from (0.5, 0.85) to the centre (0.5, 0.5), a distance of 0.35, and takes
  // 283 ms. The second tap starts where it has to land, so it takes the minimum of 220. The
  // correction takes that minimum too.
  expect(flights).toEqual([
    [0.4, 283],
    [0.4, 220],
    [0.5, 220],
  ]);
});

// `pinch` is missing from the page's capabilities and `swipe` is not. As `act` would answer
// E_STALE_REF to both, the other code shows that the pinch was refused before it got there.
test.each<[string, Partial<GhostStep>, string]>([
  ['lacks', { op: 'pinch', scale: 2 }, 'E_CAP_UNSUPPORTED'],
  ['cannot press', { op: 'swipe', from: submit, dir: 'up' }, 'E_STALE_REF'],
])('what a page %s fails, unless the step is optional', async (_, step, code) => {
  const at = fakePage();
  at.page.act = async () => ({ ok: false, code: 'E_STALE_REF' });
  const whole = { op: 'tap', target: input, ...step };
  expect(await endOf(run([whole], { at }).run)).toMatchObject({ ok: false, code });
  const optional = await endOf(run([{ ...whole, optional: true }], { at }).run);
  expect(optional).toMatchObject({ ok: true, skippedSteps: 1 });
});

test('a page that does not answer has not lost its element', async () => {
  const step: GhostStep = { op: 'wait_for', target: input, state: 'hidden', timeoutMs: 1000 };
  const at = fakePage();
  // A lookup that fails says nothing about the element, so waiting for "hidden" must run out of
  // time. Only the null further down counts as gone.
  at.page.find = () => {
    throw new GhostError('E_WIRE_TIMEOUT');
  };
  expect(await endOf(run([step], { at }).run)).toMatchObject({ code: 'E_EXPECT_TIMEOUT' });
  at.page.find = () => null;
  expect(await endOf(run([step], { at }).run)).toMatchObject({ ok: true });
});

test('a page publishes so much and no more', async () => {
  const { page, run: task } = run([{ op: 'wait', ms: 1 }]);
  // One key more than the 32 that are kept, so `k32` is dropped.
  for (let key = 0; key < 33; key++) page.publish(`k${key}`, key);
  // Each of these characters takes 3 bytes, which makes 2049: one too many, and `k0` keeps its 0.
  // The 2048 bytes for `k1` just fit, and a known key may still be rewritten when the table is
  // full.
  page.publish('k0', '好'.repeat(683));
  page.publish('k1', 'a'.repeat(2048));
  const { outputs } = await endOf(task);
  expect(Object.keys(outputs)).toHaveLength(32);
  expect([outputs.k0, outputs.k1]).toEqual([0, 'a'.repeat(2048)]);
});

test('middleware changes, skips and forgives steps; its own faults stay its own', async () => {
  const seen: unknown[] = [];
  const middleware = [
    {
      beforeStep: (step: GhostStep) =>
        step.id === 'skip' ? ('skip' as const) : { ...step, id: 'changed' },
      afterStep: (_: GhostStep, ok: boolean) => {
        seen.push(ok);
        // A watcher that throws must not change how the run ends.
        throw new Error('watcher');
      },
      onError: () => 'skip' as const,
    },
  ];
  const { page, run: task } = run([tapInput, { ...tapInput, id: 'skip' }, tapGone], {
    plugins: [{ name: 'x-a.b', middleware }],
  });
  // Two steps count as skipped: the one that `beforeStep` left out and the missing target that
  // `onError` forgave.
  expect(await endOf(task)).toMatchObject({ ok: true, executedSteps: 1, skippedSteps: 2 });
  expect(page.acted).toEqual([{ ...tapInput, id: 'changed' }]);
  // `afterStep` hears of the good tap and the failed one, but not of the step that was left out
  // beforehand.
  expect(seen).toEqual([true, false]);
});

test('reports name the run, and cost it nothing when they fail', async () => {
  const told: unknown[] = [];
  const telemetry = {
    emit(name: string, props: object) {
      // Noted before the throw, so the list shows that later reports are still sent after an
      // earlier one failed.
      told.push([name, props]);
      throw new Error('offline');
    },
  };
  const script = { meta: { runId: 'r1', intent: 'shop', traceId: 7 } };
  const { run: task } = run([tapInput, tapGone], { telemetry, script });
  expect(await endOf(task)).toMatchObject({ ok: false, code: 'E_TARGET_NOT_FOUND' });
  // `runId` and `intent` come from the script's `meta`. The numeric `traceId` is not expected in
  // any report.
  const common = { appId: 'app_a', mode: 'task', runId: 'r1', intent: 'shop' };
  expect(told).toEqual([
    ['ghost_step_fail', { ...common, reason: 'E_TARGET_NOT_FOUND', stepIndex: 1 }],
    ['ghost_task_done', { ...common, steps: 2, ok: false, executed: 1, skipped: 0 }],
  ]);
});

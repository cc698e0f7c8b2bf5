/*
 * Tests the driver against a page made of an array and a set of listeners. What the driver sends
 * lands in `sent`, and `say` hands a message to its listener at once. `openRun` gets past the
 * greeting first, because requests are refused without a run. Time is moved by hand, so the tests
 * need fake timers.
 */
import type { GhostStep } from '@/kernel/ghost/script/script-types';
import { createWireDriver, type WireDriverConfig } from './wire-driver';
import type { GhostWireMessage } from './wire-messages';

const TARGET = { gt: 'it' };
const RECT = { x: 0.1, y: 0.2, w: 0.3, h: 0.4 };

/** A page that says only what the test has it say. */
function openWire(config: Partial<WireDriverConfig> = {}) {
  const sent: GhostWireMessage[] = [];
  const listeners = new Set<(raw: unknown) => void>();
  const driver = createWireDriver({
    transport: {
      send: (message) => sent.push(message),
      subscribe(listener) {
        listeners.add(listener);
        return () => listeners.delete(listener);
      },
    },
    ...config,
  });
  // The fields come last, so a test can replace the run id to play a page of another run.
  const say = (t: string, fields: object = {}) => {
    const message = JSON.stringify({ t, runId: 'r1', ...fields });
    for (const listener of listeners) listener(message);
  };
  return { driver, sent, say };
}

async function openRun() {
  const wire = openWire();
  const ready = wire.driver.hello('live', 'r1');
  wire.say('ghost.ready', { gtCount: 2, rv: 1, caps: ['op:tap'], slots: ['status'] });
  await ready;
  // Forgets the greeting, so that later counts cover only requests.
  wire.sent.length = 0;
  return wire;
}

/**
 * Handlers are attached at once. A request that fails while the timers advance would otherwise be
 * an unhandled rejection.
 */
const outcome = (request: Promise<unknown>) =>
  request.then(
    (value) => value,
    ({ code, message }) => `${code} ${message}`,
  );

test('a page that does not answer is greeted five times, and is none then', async () => {
  const { driver, sent, say } = openWire({ hostCaps: ['c'], record: true });
  // Greetings go out at 0, 350, 700, 1050 and 1400 ms, and the handshake is over by 1500. The
  // second wait shows that the repeating has stopped.
  const ready = driver.hello('demo');
  say('ghost.ready', { runId: 'another' });
  await jest.advanceTimersByTimeAsync(1500);
  await expect(ready).resolves.toBeNull();
  await jest.advanceTimersByTimeAsync(1500);
  expect(sent).toHaveLength(5);
  expect(sent[0]).toMatchObject({ v: 1, mode: 'demo', caps: ['c'], record: true });
  expect(sent[0]?.runId).toMatch(/^run_/);
  expect(driver.lastReady).toBeNull();
});

test('an answer counts once, for its own request and in the order of the questions', async () => {
  const { driver, say } = await openRun();
  const [first, second] = [outcome(driver.resolve(TARGET)), outcome(driver.resolve(TARGET))];
  // Number 2 is right but the kind is wrong, so this is ignored. Once the rect for 2 is accepted,
  // the one for 1 is too late, and the first request runs into its time limit.
  say('ghost.acted', { seq: 2, ok: true });
  say('ghost.rect', { seq: 2, rect: RECT });
  say('ghost.rect', { seq: 1, rect: RECT });
  await expect(second).resolves.toEqual(RECT);
  await jest.advanceTimersByTimeAsync(1200);
  await expect(first).resolves.toBe('E_WIRE_TIMEOUT ghost.rect 超时');
});

// The 20 characters add 900 ms to the usual 1200, which is 45 ms each. Texts by language add
// nothing.
test.each<[string, GhostStep['text'], number]>([
  ['a text', 'x'.repeat(20), 2100],
  ['texts by language', { en: 'x'.repeat(20) }, 1200],
])('the page has longer to type %s', async (_, text, time) => {
  const { driver } = await openRun();
  const ended = jest.fn();
  void outcome(driver.act({ op: 'type', target: TARGET, text })).then(ended);
  await jest.advanceTimersByTimeAsync(time - 1);
  expect(ended).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(ended).toHaveBeenCalledWith('E_WIRE_TIMEOUT ghost.acted 超时');
});

test.each([
  ['rehandshake', 'hello'],
  ['reload', 'reload'],
  ['dispose', 'dispose'],
] as const)('nothing is left waiting after a %s', async (reason, end) => {
  const { driver, sent } = await openRun();
  const request = outcome(driver.resolve(TARGET));
  void driver[end]('live');
  await expect(request).resolves.toBe(`E_ABORTED ${reason}`);
  // A new hello opens another run at once, so the checks for a driver without a run apply only to
  // the other two.
  if (end === 'hello') return;
  expect(driver.lastReady).toMatchObject({ slots: ['status'] });
  await expect(outcome(driver.snapshot())).resolves.toBe('E_NO_RECEIVER hello 尚未完成');
  // The one message is the resolve from above. The snapshot was refused before anything was sent.
  expect(sent).toHaveLength(1);

  // The same ends must also stop a greeting that is still unanswered: it gives null, not an error,
  // and isn't repeated.
  const other = openWire();
  const greeting = other.driver.hello('live');
  void other.driver[end]();
  await expect(greeting).resolves.toBeNull();
  await jest.advanceTimersByTimeAsync(2000);
  expect(other.sent).toHaveLength(1);
});

test('hears what the page says by itself, and nothing of another run', async () => {
  const { driver, say } = await openRun();
  const heard: unknown[] = [];
  driver.onOutput((key, value) => heard.push([key, value]));
  driver.onTouch(() => heard.push('touch'));
  const leave = driver.onRecorded(({ op }) => heard.push(op));
  say('ghost.output', { key: 'sum', value: 12 });
  say('ghost.touch', { runId: 'old' });
  // A run id that is not a string makes the message none of the ghost's.
  say('ghost.touch', { runId: 7 });
  say('ghost.recorded', { step: { op: 'tap' } });
  leave();
  say('ghost.recorded', { step: { op: 'tap' } });
  say('ghost.touch');
  expect(heard).toEqual([['sum', 12], 'tap', 'touch']);
});

/*
 * Runs the pools through refill, deal and roll against a fake server and device, with timers moved
 * by hand. Pools live in a map of their module and remember what was seen, so a test takes a
 * scenario of its own from nextPool instead of clearing anything. The answer that the fake server
 * gives is set before the call that asks for it, and the language goes back to English after each
 * test because refills read it when none is passed.
 */
import type { DynamicSpark } from '@/kernel/bff/sparks/dynamic-spark';
import { SPARKS_PATH } from '@/kernel/bff/sparks/sparks-api';
import { setActiveLocale } from '@/kernel/i18n/active-locale';
import { device } from '@/testing/fake-device';
import { endApp } from '@/testing/fake-foreground';
import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';
import { dealSparks } from './deal';
import { freshenSparkPool, refillSparkPool } from './refill';
import { rollDynamicSpark } from './roll';
import { getOrCreateMemoryPool } from './spark-pool';
import { getSparkTitleFingerprint } from './title-fingerprint';

const row = (id: string, changes: object = {}) => ({
  id,
  title: `Idea ${id}`,
  body: 'Body',
  prompt: `Make ${id}`,
  tone: 'sky',
  category: 'visual',
  ...changes,
});
const own = (id: string): DynamicSpark => ({ ...row(id), tone: 'sky', source: 'seed' });
const answer = (...rows: object[]) =>
  server.answer(SPARKS_PATH, { ok: true, data: { sparks: rows } });

let count = 0;
/** Each test has a place of its own. */
function nextPool() {
  count += 1;
  const name = { scenario: `place-${count}` };
  const pool = getOrCreateMemoryPool(name.scenario);
  // Reads the pool at each call, so it gives the queue of that moment. The idea on show is not
  // part of it.
  return { name, pool, queued: () => pool.get().queue.map(({ id }) => id) };
}
const idsOf = (sparks: readonly DynamicSpark[]) => sparks.map(({ id }) => id);

afterEach(() => setActiveLocale('en'));

test.each([
  ['Hello, World!', 'helloworld'],
  ['… — !', ''],
  ['猫 と カフェ☕', '猫とカフェ'],
  ['x'.repeat(40), 'x'.repeat(30)],
])('the title "%s" says "%s"', (title, fingerprint) => {
  expect(getSparkTitleFingerprint(title)).toBe(fingerprint);
});

// Of five rows two are left. The unknown tone of a becomes violet and its empty body is filled
// from the prompt; b has a number for a title, c a prompt of 2001 characters. The title of a2
// comes down to "ideaa", as that of a does, so it counts as the same idea.
test('a spark that can not be used is dropped, and the rest of its batch stays', async () => {
  const { name, pool, queued } = nextPool();
  answer(
    row('a', { tone: 'red', body: '' }),
    row('b', { title: 7 }),
    row('c', { prompt: 'x'.repeat(2001) }),
    row('d', { title: 'x'.repeat(60) }),
    row('a2', { title: ' idea A! ' }),
  );
  await refillSparkPool(name);
  expect(pool.get().currentItem).toMatchObject({ id: 'a', tone: 'violet', body: 'Make a' });
  expect(queued()).toEqual(['d']);
  expect(pool.get().queue[0]?.title).toHaveLength(48);
});

test('none is dealt twice, also after a start of the app', async () => {
  const { name, queued } = nextPool();
  answer(...'abcdefg'.split('').map((id) => row(id)));
  await refillSparkPool(name);
  // The refill found nothing on show and put a there, so six of the seven wait.
  expect(queued()).toEqual([...'bcdefg']);
  expect(idsOf(await dealSparks(3, name))).toEqual([...'bcd']);
  await settle();

  endApp();
  // The deal module is required again because the imported one still holds its pools in memory.
  // With a on show and b, c and d dealt before, a deal of four finds just e, f and g.
  const restarted: typeof import('./deal') = require('./deal');
  expect(idsOf(await restarted.dealSparks(4, name))).toEqual([...'efg']);
  expect(idsOf(await restarted.dealSparks(3, name))).toEqual([]);
});

test('what comes slowly is not waited for: the own ideas stand in, the unseen first', async () => {
  const { name, queued } = nextPool();
  let send: (answered: { body: object }) => void = () => undefined;
  // Keeps the request open until the test calls send, which holds the resolve of this promise.
  server.responders.set(SPARKS_PATH, () => new Promise((resolve) => (send = resolve)));
  const fallbackItems = [own('x'), own('y')];
  const first = rollDynamicSpark({ ...name, fallbackItems });
  await settle();
  await jest.advanceTimersByTimeAsync(1500);
  const second = rollDynamicSpark({ ...name, fallbackItems });
  await settle();
  await jest.advanceTimersByTimeAsync(1500);
  // Sorted, since what counts is that the two rolls differ, not which idea came first.
  expect([(await first)?.id, (await second)?.id].sort()).toEqual(['x', 'y']);
  // The second roll joins the refill that is still running for this pool and language.
  expect(server.received).toHaveLength(1);

  send({ body: { ok: true, data: { sparks: [row('a'), row('b')] } } });
  await settle();
  // The late batch still counts. What is on show is a seed, which gives way to a platform idea, so
  // a leaves the queue at once.
  expect(queued()).toEqual(['b']);
});

test('without the platform another idea is another one', async () => {
  const { name } = nextPool();
  server.responders.set(SPARKS_PATH, async () => ({ status: 500, body: {} }));
  const fallbackItems = ['x', 'y'].map(own);
  // Nothing was rolled yet, but the first fallback item already counts as the one on show, so the
  // first turn must not give x.
  let onShow: string | undefined = 'x';
  // Twelve turns with two ideas: both are soon seen, and still no idea may follow itself.
  for (let turn = 0; turn < 12; turn += 1) {
    const next = await rollDynamicSpark({ ...name, fallbackItems });
    expect(next?.id).not.toBe(onShow);
    onShow = next?.id;
  }
  // With the idea on show as the sole fallback, a repeat is better than null.
  expect(await rollDynamicSpark({ ...name, fallbackItems: [own(onShow ?? '')] })).not.toBeNull();
});

test('in another language nothing of the old one is left, not even what was on its way', async () => {
  const { name, pool, queued } = nextPool();
  answer(row('a'), row('b'));
  await refillSparkPool(name);
  // Not awaited, so its answer comes when the pool already speaks French. The refill then returns
  // before it touches the pool. The French one does not join it, as running requests are told
  // apart by language: hence en, en, fr.
  const late = refillSparkPool(name);
  setActiveLocale('fr');
  answer(row('c'), row('d'));
  await refillSparkPool(name);
  await late;
  expect([pool.get().currentItem?.id, ...queued()]).toEqual(['c', 'd']);
  expect(server.received.map(({ body }) => (body as { locale: string }).locale)).toEqual([
    'en',
    'en',
    'fr',
  ]);

  const left = refillSparkPool(name);
  // A refill that finds another language returns without clearing isFetching, so the change of
  // language has to clear it, or the pool would seem busy for good.
  pool.speak('de');
  await left;
  expect(pool.get().isFetching).toBe(false);
});

test('views that show one pool get new ideas together, once in a run and not at once', async () => {
  const { name, queued } = nextPool();
  answer(row('a'), row('b'), row('c'));
  // This view stays and its timer fires at 1800 ms: nothing was sent after 1700, one request after
  // 1900. The second view leaves in time, so its own timer never asks. The later call finds
  // freshIn set to en and sends nothing, and the count of 5 shows whose wish went out.
  freshenSparkPool({ ...name, batchSize: 5 }, 'en');
  const leave = freshenSparkPool(name, 'en');
  await settle();
  leave();
  await jest.advanceTimersByTimeAsync(1700);
  expect(server.received).toEqual([]);
  await jest.advanceTimersByTimeAsync(200);
  await settle();
  expect(queued()).toEqual(['b', 'c']);
  freshenSparkPool(name, 'en');
  await settle();
  await jest.advanceTimersByTimeAsync(2000);
  const body = { scenario: name.scenario, category: 'all', count: 5, locale: 'en', fresh: true };
  expect(server.received).toEqual([expect.objectContaining({ body })]);
});

test('the queue does not grow without end', async () => {
  const { name, queued } = nextPool();
  for (let batch = 0; batch < 6; batch += 1) {
    answer(...Array.from({ length: 8 }, (_, index) => row(`${batch}-${index}`)));
    await refillSparkPool({ ...name, fresh: true });
  }
  // Five batches leave 35 waiting, seven of each, as the first goes on show. The sixth would make
  // 42, but the queue stops at 39 with the newest in front.
  expect(queued()).toHaveLength(39);
  expect(queued()[0]).toBe('5-1');
  const stored = [...device.values].find(([key]) => key.includes(name.scenario))?.[1] ?? '';
  expect(JSON.parse(stored).queue).toHaveLength(39);
});

/*
 * Pins down the helpers a run leans on: the pointer's flight, sleeping and polling, the pause
 * gate, and the rules for plugins. The waiting tests rely on Jest's fake timers, so no real
 * seconds pass.
 */
import { systemClock } from './clock';
import { arcControlPoint, arcPoint, easeInOut, flightDuration, landingPoint } from './flight';
import { PauseGate } from './pause-gate';
import { collectOps, definePlugin } from './plugins';
import { pollUntil } from './poll-until';

const origin = { x: 0, y: 0 };

test('flights last as long as they are far, within bounds', () => {
  const to = (x: number, y: number, still?: boolean) => flightDuration(origin, { x, y }, still);
  // The figures fit 220 ms plus 180 per unit of distance: 0.5 gives 310, the diagonal of about
  // 1.414 rounds to 475, and 3 would give 760 but is held to 600.
  expect([to(0, 0), to(0, 0.5), to(1, 1), to(3, 0), to(1, 1, true)]).toEqual([
    220, 310, 475, 600, 0,
  ]);
});

test('flights bend to one side and start and end slowly', () => {
  const right = { x: 1, y: 0 };
  expect(arcControlPoint(origin, right)).toEqual({ x: 0.5, y: 0.12 });
  // Midway, a quadratic curve has half the height of its control point: 0.12 / 2 = 0.06.
  expect(arcPoint(origin, right, 0.5)).toEqual({ x: 0.5, y: 0.06 });
  expect([0, 0.25, 0.5, 0.75, 1].map(easeInOut)).toEqual([0, 0.0625, 0.5, 0.9375, 1]);
  // The draws shift the landing from the centre at 0.5 by up to 0.02 either way: 0 gives 0.48 for
  // x, 0.75 gives 0.51 for y.
  const draws = [0, 0.75];
  const rect = { x: 0.4, y: 0.4, w: 0.2, h: 0.2 };
  const landed = landingPoint(rect, 0.02, () => draws.shift() ?? 0);
  expect([landed.x, landed.y]).toEqual([expect.closeTo(0.48), expect.closeTo(0.51)]);
});

describe('waiting', () => {
  test('a sleep ends with its signal, at once when that has fired already', async () => {
    const stop = new AbortController();
    // The expectation is attached before the abort, so the rejection never goes unhandled.
    const asleep = expect(systemClock.sleep(1000, stop.signal)).rejects.toThrow('aborted');
    stop.abort();
    await asleep;
    expect(jest.getTimerCount()).toBe(0);
    await expect(systemClock.sleep(0, stop.signal)).rejects.toThrow('aborted');
  });

  test('a poll looks until the time is up, whatever its probe throws', async () => {
    const probe = jest.fn().mockRejectedValue(new Error('none'));
    const polled = pollUntil(probe, 3000, 150, systemClock);
    await jest.advanceTimersByTimeAsync(3000);
    expect(await polled).toBeNull();
    // One look at the start and one after each of the 3000 / 150 = 20 pauses.
    expect(probe).toHaveBeenCalledTimes(21);
    expect(await pollUntil(() => false, 0, 150, systemClock)).toBe(false);
  });
});

test('a gate releases in order, and everybody once', async () => {
  const gate = new PauseGate();
  const passed: number[] = [];
  gate.pause();
  const both = [1, 2].map((name) => gate.wait().then(() => passed.push(name)));
  // Gives a gate that fails to hold the chance to let someone through before the check.
  await Promise.resolve();
  expect(passed).toEqual([]);
  gate.resume();
  gate.resume();
  await Promise.all([...both, gate.wait()]);
  expect(passed).toEqual([1, 2]);
});

test.each([
  [{ name: 'chart' }, '第三方插件名必须带 x-<vendor>. 前缀：chart'],
  [{ name: 'x-lab.chart', slots: ['x-lab.a', 'total'] }, '扩展槽必须带 x-<vendor>. 前缀：total'],
  [{ name: 'x-lab.chart', slots: ['x-lab.a'] }, null],
  [{ name: 'ghost.chart', slots: ['total'] }, null],
])('the plugin %j', (plugin, fault) => {
  if (fault) expect(() => definePlugin(plugin)).toThrow(fault);
  else expect(definePlugin(plugin)).toBe(plugin);
});

test('the later of two operations with one name counts', () => {
  // Only `cap` differs, which shows whose operation ended up in the map.
  const spin = (cap: string) => ({ op: 'x-a.spin', cap, validate: () => true });
  const plugins = ['first', 'second'].map((cap) => ({ name: `x-a.${cap}`, ops: [spin(cap)] }));
  expect(collectOps(plugins).get('x-a.spin')?.cap).toBe('second');
});

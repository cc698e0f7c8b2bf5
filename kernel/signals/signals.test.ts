/*
 * Checks the small building blocks that pass values and share work: broadcast, state port, single
 * flights, createOnce and key line. The flight tests hold their promises open and settle them by
 * hand, which fixes who asks before a run ends and who asks after. Counting the task's calls then
 * shows which callers shared a run.
 */
import { createBroadcast } from './broadcast';
import { createKeyLine } from './key-line';
import { createKeyedSingleFlight, createOnce, createSingleFlight } from './single-flight';
import { createStatePort } from './state-port';

/**
 * Keeps the resolve and reject of each run in starting order, so runs[0] settles the first run and
 * runs[1] the second.
 */
function deferredTask() {
  const runs: { resolve: (value: string) => void; reject: (error: Error) => void }[] = [];
  const task = jest.fn(
    () => new Promise<string>((resolve, reject) => runs.push({ resolve, reject })),
  );
  return { task, runs };
}

test('a failing or leaving listener never keeps the others from hearing', () => {
  const broadcast = createBroadcast<number>();
  const heard: string[] = [];
  // Leaves in the middle of an emit and then throws, so one listener covers both disturbances.
  const leave = broadcast.subscribe(() => {
    leave();
    throw new Error('mine');
  });
  const second = (value: number) => heard.push(`b${value}`);
  broadcast.subscribe(second);
  // The same function subscribed twice counts once: each value is heard a single time, and one
  // listener remains at the end.
  broadcast.subscribe(second);
  broadcast.emit(1);
  broadcast.emit(2);
  expect(heard).toEqual(['b1', 'b2']);
  expect(broadcast.listening()).toBe(1);
});

test('a state port hides what belongs to another workspace, and shows it again', () => {
  let bucket = 'u.ana';
  const port = createStatePort<string>({ bucket: () => bucket });
  port.emit('hers');
  bucket = 'guest';
  const late = jest.fn();
  port.subscribe(late);
  expect(port.peek()).toBeNull();
  // Subscribing normally replays the held value, but peek gives null while the bucket differs, so
  // there is nothing to replay.
  expect(late).not.toHaveBeenCalled();
  bucket = 'u.ana';
  expect(port.peek()).toBe('hers');
});

test('callers of a running flight share it; forced ones share one fresh run after it', async () => {
  const { task, runs } = deferredTask();
  const run = createSingleFlight(task);
  const shared = [run(), run()];
  const forced = [run(true), run(true), run(true)];
  runs[0]?.resolve('first');
  expect(await Promise.all(shared)).toEqual(['first', 'first']);
  // Gives the forced callers a turn to start their run. Without runs[1] the optional call below
  // would do nothing and the test would hang.
  await Promise.resolve();
  runs[1]?.resolve('second');
  expect(await Promise.all(forced)).toEqual(['second', 'second', 'second']);
  expect(task).toHaveBeenCalledTimes(2);
});

test('a forced run of a key is shared by whoever asks meanwhile', async () => {
  const { task, runs } = deferredTask();
  const run = createKeyedSingleFlight<string, string>(task);
  const first = run('a');
  const forced = run('a', true);
  runs[0]?.resolve('first');
  await first;
  await Promise.resolve();
  // Asks without force, yet gets the second result, because the forced run is already the one
  // under way for this key.
  const late = run('a');
  runs[1]?.resolve('second');
  expect(await Promise.all([forced, late])).toEqual(['second', 'second']);
  expect(task).toHaveBeenCalledTimes(2);
});

test('a failed flight is over: the next call starts anew, one made once does not', async () => {
  const { task, runs } = deferredTask();
  const keyed = createKeyedSingleFlight<string, string>(task);
  const failing = keyed('a');
  runs[0]?.reject(new Error('down'));
  await expect(failing).rejects.toThrow('down');
  // The rejected run has left the map, so this starts a second one, which stays open.
  void keyed('a');
  expect(task).toHaveBeenCalledTimes(2);

  const work = jest.fn(() => Promise.reject(new Error('once')));
  const once = createOnce(work);
  await expect(once()).rejects.toThrow('once');
  // The rejected promise itself was kept, so the same failure comes back without another call of
  // work.
  await expect(once()).rejects.toThrow('once');
  expect(work).toHaveBeenCalledTimes(1);
});

test('a line runs the tasks of one key in turn, past a failure', async () => {
  const line = createKeyLine();
  const order: string[] = [];
  const first = line('k', async () => {
    order.push('a starts');
    await Promise.resolve();
    order.push('a ends');
    throw new Error('a');
  });
  const second = line('k', () => order.push('b'));
  // Even the first task doesn't start within the call that queues it.
  expect(order).toEqual([]);
  await expect(first).rejects.toThrow('a');
  await second;
  expect(order).toEqual(['a starts', 'a ends', 'b']);
});

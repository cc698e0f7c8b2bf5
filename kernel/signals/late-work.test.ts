/*
 * Drives the late-work queue with fake timers and records what ran and when. The queue is shared
 * by the whole module, so each test has to pass enough time to empty it for the next.
 */
import { goFirst, runLate } from './late-work';

const never = () => new Promise<never>(() => {});
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

test('late work comes one after the other, and neither a failure nor a silence stops the rest', async () => {
  const ran: string[] = [];
  let endFirst = () => {};
  runLate([
    () => {
      ran.push('first');
      return new Promise<void>((resolve) => {
        endFirst = resolve;
      });
    },
    () => {
      ran.push('fails');
      throw new Error('no store on this phone');
    },
    () => {
      ran.push('hangs');
      return never();
    },
  ]);
  runLate([() => ran.push('last')]);
  expect(ran).toEqual([]);
  await pass(1000);
  expect(ran).toEqual(['first']);
  endFirst();
  await pass(1000);
  // The failed piece ends at once, so the next one starts within the same second.
  expect(ran).toEqual(['first', 'fails', 'hangs']);
  // The hanging piece is given up 3000 ms after it began, which frees the queue.
  await pass(3000);
  expect(ran.at(-1)).toBe('last');
});

test('a screen that is being fetched goes first, and for a while only when it never comes', async () => {
  const ran = jest.fn();
  let arrive = () => {};
  goFirst(
    new Promise<void>((resolve) => {
      arrive = resolve;
    }),
  );
  runLate([ran]);
  await pass(2000);
  expect(ran).not.toHaveBeenCalled();
  arrive();
  await pass(1000);
  expect(ran).toHaveBeenCalledTimes(1);

  goFirst(never());
  // A failed fetch counts as ended; only the silent one holds the work, for 3000 of the 5000 ms.
  goFirst(Promise.reject(new Error('no connection')));
  runLate([ran]);
  await pass(5000);
  expect(ran).toHaveBeenCalledTimes(2);
});

test('a root that is gone before its time starts nothing', async () => {
  const ran = jest.fn();
  // Cancelled in the same tick, before the queue has looked at it.
  runLate([ran])();
  await pass(5000);
  expect(ran).not.toHaveBeenCalled();
});

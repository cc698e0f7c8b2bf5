/*
 * Runs the same task through three kinds of `navigator.locks`, since each takes another path to
 * it: inside the lock, after a refusal, or directly.
 */
import { inOneTab } from './one-tab.web';

type Work = () => Promise<unknown>;

const grant = (_name: string, work: Work) => work();
const refuse = async () => {
  throw new DOMException('denied', 'SecurityError');
};

afterEach(() => {
  Reflect.deleteProperty(navigator, 'locks');
});

test.each([
  ['gets the lock', { request: grant }],
  ['is refused it', { request: refuse }],
  ['knows no locks', undefined],
])('in a browser that %s, a task runs once and its own error comes through', async (_, locks) => {
  Object.defineProperty(navigator, 'locks', { configurable: true, value: locks });
  const task = jest.fn<Promise<string>, []>().mockResolvedValueOnce('done');
  task.mockRejectedValueOnce(new Error('of the task'));
  const run = async () => {
    const outcome = inOneTab('errand', task);
    // Not awaited: it moves the clock past the 150 ms that a task waits once it holds the lock.
    jest.advanceTimersByTimeAsync(1000);
    return outcome;
  };
  expect(await run()).toBe('done');
  await expect(run()).rejects.toThrow('of the task');
  // One call per run: a task that failed inside the lock isn't started again without it.
  expect(task).toHaveBeenCalledTimes(2);
});

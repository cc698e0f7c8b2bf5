/*
 * Moves Jest's timers by hand, so each test decides when time passes: one looks at `ran` before
 * and after, the other calls the returned cancel function first.
 */
import { scheduleLateBoot } from './late-boot';

test('a step that fails leaves the others alone', async () => {
  const ran = jest.fn();
  const fails = () => {
    throw new Error('no store on this phone');
  };
  scheduleLateBoot([fails, async () => fails(), ran]);
  expect(ran).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1000);
  expect(ran).toHaveBeenCalledTimes(1);
});

test('a root that is gone before its time starts nothing', async () => {
  const ran = jest.fn();
  scheduleLateBoot([ran])();
  await jest.advanceTimersByTimeAsync(5000);
  expect(ran).not.toHaveBeenCalled();
});

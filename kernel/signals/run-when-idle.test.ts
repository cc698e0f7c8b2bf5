/*
 * Checks when idle work runs, with the first frame announced by hand and the clock moved by Jest.
 */
import { awaitFirstFrame, tellFirstFrame } from './first-frame';
import { runWhenIdle } from './run-when-idle';

afterEach(tellFirstFrame);

/**
 * Room for two animation frames and the idle call, yet far below the 1500 ms fallback, so the idle
 * path must do the work.
 */
const FRAMES_MS = 100;

test('a start is not idle before its first frame, however long a slow device takes', () => {
  awaitFirstFrame();
  const work = jest.fn();
  runWhenIdle(work);
  jest.advanceTimersByTime(5000);
  expect(work).not.toHaveBeenCalled();

  tellFirstFrame();
  jest.advanceTimersByTime(FRAMES_MS);
  expect(work).toHaveBeenCalledTimes(1);
});

test('a first frame that never comes keeps nothing back, and cancelled work stays undone', () => {
  awaitFirstFrame();
  const work = jest.fn();
  const cancelled = jest.fn();
  runWhenIdle(work);
  // Cancelled at once, while the first frame is still awaited.
  runWhenIdle(cancelled)();
  jest.advanceTimersByTime(11_500);
  tellFirstFrame();
  jest.advanceTimersByTime(1500);
  expect(work).toHaveBeenCalledTimes(1);
  expect(cancelled).not.toHaveBeenCalled();
});

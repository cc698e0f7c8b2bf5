/*
 * Installs the relay over a fake `ErrorUtils` and a silenced console, then checks what reaches
 * `track` and that the earlier handlers still run.
 */
import { track } from '@/kernel/telemetry/track';
import { installLogRelay } from './log-relay';

jest.mock('@/kernel/telemetry/track', () => ({ track: jest.fn() }));

type Handler = (error: unknown, isFatal?: boolean) => void;

test('errors are reported, still handled as before, and at most 24 times', () => {
  const handled = jest.fn();
  const logged = jest.spyOn(console, 'error').mockImplementation(() => {});
  let handler: Handler = handled;
  Object.assign(globalThis, {
    ErrorUtils: {
      getGlobalHandler: () => handler,
      setGlobalHandler: (next: Handler) => {
        handler = next;
      },
    },
  });
  installLogRelay();
  // The second call must change nothing; wrapped twice, one error would be reported twice.
  installLogRelay();
  const output = globalThis.console;

  // Every character of this name is dropped, which leaves `unknown`.
  const odd = Object.assign(new Error('x'), { name: '§ §' });
  handler(new TypeError('x'), true);
  handler('a text');
  handler(odd, false);
  expect(handled).toHaveBeenLastCalledWith(odd, false);
  // Reporting that logs an error itself must not report again.
  jest.mocked(track).mockImplementationOnce(() => output.error('inside'));
  for (let count = 0; count < 30; count += 1) output.error('a line');

  const reports = jest
    .mocked(track)
    .mock.calls.map(([, props]) => [props?.kind, props?.reasonCode]);
  expect(reports.slice(0, 4)).toEqual([
    ['fatal', 'TypeError'],
    ['error', 'string'],
    ['error', 'unknown'],
    ['console', 'console_error'],
  ]);
  // The 24 reports are 3 errors and 21 console lines. The 31 logged are all 30 lines and `inside`:
  // the limit stops reports, not logging.
  expect([reports.length, logged.mock.calls.length]).toEqual([24, 31]);
});

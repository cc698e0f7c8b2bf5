/*
 * Checks the mailbox on a faked clock: how long a request is held, who gets it, and how parking
 * differs from delivering.
 */
import { createParkedIntent } from './parked-intent';

const SECOND = 1000;

test('a request waits 90 seconds for its screen, and reaches one listener', () => {
  const mailbox = createParkedIntent<string>();
  mailbox.deliver('old');
  // There is one slot, so "a" replaces "old".
  mailbox.deliver('a');
  jest.advanceTimersByTime(89 * SECOND);
  const first = jest.fn();
  const second = jest.fn();
  mailbox.subscribe(first);
  // The first subscription has emptied the slot, so the second listener hears nothing.
  mailbox.subscribe(second);
  expect([first.mock.calls, second.mock.calls]).toEqual([[['a']], []]);
});

test('a stale request is gone', () => {
  const mailbox = createParkedIntent<string>();
  mailbox.deliver('a');
  jest.advanceTimersByTime(91 * SECOND);
  expect(mailbox.take()).toBeNull();
});

test('what a listener heard is not held; what is parked waits past the listener', () => {
  const mailbox = createParkedIntent<string>();
  const listener = jest.fn();
  mailbox.subscribe(listener);
  mailbox.park('parked');
  // Delivering to a listener also clears the slot, so "parked" is lost and the take below finds
  // null.
  mailbox.deliver('a');
  expect(listener.mock.calls).toEqual([['a']]);
  expect(mailbox.take()).toBeNull();
  mailbox.park('b');
  expect(listener).toHaveBeenCalledTimes(1);
  expect(mailbox.take()).toBe('b');
});

/*
 * Tests the store of line landings, and how `turnLanding` sums up a turn from it. The store
 * outlives a single test, so it is reset before each one.
 */
import {
  assistantLineLanding,
  assistantLineRetryDue,
  clearAssistantLineStranded,
  markAssistantLineOversize,
  markAssistantLineStranded,
  resetAssistantLineLandings,
  subscribeAssistantLineLandings,
} from '@/kernel/assistant/lines/line-landings';
import { signInAs } from '@/testing/sign-in-as';
import { turnLanding } from './landing-marks';

beforeEach(resetAssistantLineLandings);

// `a-9` is still pending and drops out, so beside the stranded `u-1` it leaves `whole`; `server-1`
// is kept and counts, which makes one of two, `part`.
test.each([
  [['u-1', 'a-9'], 'whole'],
  [['u-1', 'a-2'], 'whole'],
  [['u-1', 'server-1'], 'part'],
  [['a-9', 'c-1'], null],
])('the turn %j is stranded: %s', (ids, expected) => {
  // For a guest the landing reads `kept`, so the marks below need somebody signed in.
  signInAs('ana');
  markAssistantLineStranded('u-1');
  markAssistantLineOversize('a-2');
  expect(turnLanding(ids)).toBe(expected);
});

test('a guest has nothing to send, so nothing is stranded', () => {
  markAssistantLineStranded('u-1');
  expect(assistantLineLanding('u-1')).toBe('kept');
});

test('each failed post makes the next try wait longer, up to 30 s, and only the first is news', () => {
  const heard = jest.fn();
  const stop = subscribeAssistantLineLandings(heard);
  const waits = [1, 2, 4, 8, 16, 30, 30].map((seconds) => {
    markAssistantLineStranded('u-1');
    const at = Date.now() + seconds * 1000;
    // One millisecond before the wait ends is too early; the end itself is due.
    return !assistantLineRetryDue('u-1', at - 1) && assistantLineRetryDue('u-1', at);
  });
  expect(waits).toEqual(Array(7).fill(true));
  expect(heard).toHaveBeenCalledTimes(1);
  clearAssistantLineStranded('u-1');
  // Clearing drops the wait of 30 s, so the line is due at once.
  expect(assistantLineRetryDue('u-1')).toBe(true);
  stop();
});

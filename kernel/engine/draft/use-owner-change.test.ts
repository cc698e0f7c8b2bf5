/*
 * Runs sequences of sign-ins, sign-outs and expiries against the hook and counts how often it
 * calls forget.
 */
import { act, renderHook } from '@testing-library/react-native';
import { expireSession } from '@/kernel/session/session-renewal';
import { clearSession } from '@/kernel/session/session-store';
import { signInAs } from '@/testing/sign-in-as';
import { useOwnerChange } from './use-owner-change';

const ana = () => signInAs('ana');
const ben = () => signInAs('ben');

// An expiry keeps the writer in mind: after ana's session runs out, her own return counts 0, while
// ben's arrival counts 1.
test.each([
  ['a guest who signs in', [ana], 0],
  ['somebody who signs out', [ana, clearSession], 1],
  ['another account', [ana, ben], 1],
  ['a session that has run out', [ana, expireSession], 0],
  ['the same account after that', [ana, expireSession, ana], 0],
  ['another account after that', [ana, expireSession, ben], 1],
])('what was written by %s is forgotten or not', async (_who, steps, times) => {
  const forget = jest.fn();
  await renderHook(() => useOwnerChange(forget));
  for (const step of steps) await act(async () => step());
  expect(forget).toHaveBeenCalledTimes(times);
});

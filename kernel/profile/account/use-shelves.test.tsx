/*
 * Checks that live counts are taken again when read marks change and when the account does.
 */
import { act } from '@testing-library/react-native';
import { markInboxRead } from '@/kernel/inbox/read-marks';
import { renderHookInApp } from '@/testing/render-in-app';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { useLiveShelves } from './use-shelves';

test('the counts follow what lies on the device, and are those of who is signed in', async () => {
  const { result, unmount } = await renderHookInApp(() => useLiveShelves().shelves, {
    userId: 'ana',
  });
  // The first count is asynchronous, so it has to land before there is a number to compare.
  await act(settle);
  expect(result.current?.reads).toBe(0);
  await act(async () => {
    await markInboxRead(['m1', 'm2']);
    await settle();
  });
  expect(result.current?.reads).toBe(2);
  await act(async () => {
    signInAs('ben');
    await settle();
  });
  // The two marks belong to the earlier account, so the next one starts from its own zero.
  expect(result.current?.reads).toBe(0);
  await unmount();
});

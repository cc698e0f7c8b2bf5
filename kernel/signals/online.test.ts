/*
 * Feeds in repeated connection states and checks the offline flag and the number of calls after
 * each.
 */
import { tellConnection } from '@/testing/fake-connection';
import { deviceIsOffline, subscribeOnlineReturn } from './online';

test('only a network that was gone returns, and once', () => {
  const back = jest.fn();
  subscribeOnlineReturn(back);
  expect(deviceIsOffline()).toBe(false);
  const heard = [true, true, false, false, true, true].map((connected) => {
    tellConnection(connected);
    return [deviceIsOffline(), back.mock.calls.length];
  });
  // Only the fifth state counts as a return, since it alone follows an offline one.
  expect(heard).toEqual([
    [false, 0],
    [false, 0],
    [true, 0],
    [true, 0],
    [false, 1],
    [false, 1],
  ]);
});

/*
 * Runs the channel hook against a fake address and a fake store. The first cases check which
 * channel a visit begins with; the last changes it from the screen and then from outside, and
 * checks that tab, store and address follow. Each visit is unmounted at its end, so its
 * subscription does not reach into the next.
 */
import { act } from '@testing-library/react-native';
import { openDiscoverChannel } from '@/kernel/surfaces/links/explore-links';
import { device } from '@/testing/fake-device';
import { currentAddress, router } from '@/testing/fake-router';
import { pass, renderHookInApp } from '@/testing/render-in-app';
import { useExploreChannelLane } from './use-channel-lane';

const KEY = 'orvanta.explore.channel.guest';
const onHandOff = jest.fn();

/**
 * The store is filled before the hook is rendered, since the hook begins with what it finds there.
 * The lane is returned as a function so that each call sees the latest render.
 */
async function visit(address: string, kept?: string) {
  // Goes to another screen first: the same one would keep its parameters.
  router.replace('/');
  if (kept) device.values.set(KEY, kept);
  const { result, unmount } = await renderHookInApp(() => useExploreChannelLane({ onHandOff }), {
    address,
  });
  await pass(100);
  return { lane: () => result.current, unmount };
}

test.each([
  ['what was chosen last', '/explore', 'music', 'music'],
  ['what a link asks for, which counts as chosen', '/explore?channel=apps', 'music', 'apps'],
  ['the usual channel', '/explore', undefined, 'recommend'],
])('a visit begins with %s', async (_, address, kept, channel) => {
  const { lane, unmount } = await visit(address, kept);
  expect(lane().tab.id).toBe(channel);
  // If nothing was kept, this expects undefined: falling back to the usual channel must not store
  // it as a choice.
  expect(device.values.get(KEY)).toBe(kept && channel);
  await unmount();
});

test('a choice is kept and stands in the address, whoever makes it', async () => {
  const { lane, unmount } = await visit('/explore', 'music');
  await act(() => lane().moveChannel('theater'));
  expect([device.values.get(KEY), currentAddress()]).toEqual([
    'theater',
    '/explore?channel=theater',
  ]);
  await act(() => openDiscoverChannel('agents'));
  await pass(100);
  expect([lane().tab.id, device.values.get(KEY)]).toEqual(['agents', 'agents']);
  // The move made on the screen does not hand off; the request from outside does, hence one call.
  expect(onHandOff).toHaveBeenCalledTimes(1);
  await unmount();
});

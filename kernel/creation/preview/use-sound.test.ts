/*
 * Checks that two separate hooks never play at once, using fake players that start at once and
 * send no events.
 */
import { act } from '@testing-library/react-native';
import { createHostAudio, type HostAudio } from '@/kernel/platform/host-audio';
import { renderHookInApp } from '@/testing/render-in-app';
import { useSound } from './use-sound';

jest.mock('@/kernel/platform/host-audio');

test('one sound stops the other, wherever on the screen it was started', async () => {
  // Each call must return a new object: the hook compares sounds by identity and would not stop
  // the first if both shared one player.
  jest.mocked(createHostAudio).mockImplementation(() => {
    const silent = { pause() {}, release() {}, addEventListener() {} };
    return { ...silent, play: async () => true } as Partial<HostAudio> as HostAudio;
  });
  const first = await renderHookInApp(() => useSound('https://a.test/a.wav'));
  const second = await renderHookInApp(() => useSound('https://a.test/b.wav'));
  const playing = () => [first, second].map(({ result }) => result.current.playing);
  await act(async () => first.result.current.toggle());
  expect(playing()).toEqual([true, false]);
  await act(async () => second.result.current.toggle());
  expect(playing()).toEqual([false, true]);
  // The first toggle starts this sound again and stops the other; the second pauses it, leaving
  // silence.
  await act(async () => first.result.current.toggle());
  await act(async () => first.result.current.toggle());
  expect(playing()).toEqual([false, false]);
});

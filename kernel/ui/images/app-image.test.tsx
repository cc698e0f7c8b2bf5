/*
 * Takes `AppImage` through loading, failure, recovery and deferral, and `prefetchImages` through
 * its limit and its memory. `seen` gives a pair: whether the picture is mounted, and whether the
 * icon is. `tell` calls the picture's own callback, so no test waits for a real download.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { View } from 'react-native';
import { tellConnection } from '@/testing/fake-connection';
import { AppImage } from './app-image';
import { clearPrefetchCache, prefetchImages } from './prefetch-images';

const A = 'https://cdn.example/a.png';
const B = 'https://cdn.example/b.png';
const icon = <View testID="icon" />;
const seen = () => [
  screen.queryByTestId('picture') !== null,
  screen.queryByTestId('icon') !== null,
];
const tell = (event: 'onLoad' | 'onError') =>
  act(async () => screen.getByTestId('picture').props[event]());

test('a failed picture gives way to its icon until another address comes', async () => {
  const { rerender } = await render(<AppImage uri={A} fallback={icon} />);
  expect(seen()).toEqual([true, true]);
  await tell('onError');
  expect(seen()).toEqual([false, true]);

  await rerender(<AppImage uri={B} fallback={icon} />);
  expect(seen()).toEqual([true, true]);
  await tell('onLoad');
  expect(seen()).toEqual([true, false]);

  // B loaded and so did not replace A as the last address that failed: A is not tried again.
  await rerender(<AppImage uri={A} fallback={icon} />);
  expect(seen()).toEqual([false, true]);
});

test('a picture that failed without a network is tried again once there is one', async () => {
  await render(<AppImage uri={A} fallback={icon} />);
  // The connection goes before the error comes, and `usePictureLoad` listens for its return only
  // after a failure.
  await act(async () => tellConnection(false));
  await tell('onError');
  expect(seen()).toEqual([false, true]);
  await act(async () => tellConnection(true));
  expect(seen()).toEqual([true, true]);
});

test('a deferred picture starts after the first frames, an inactive one not at all', async () => {
  const { rerender } = await render(<AppImage uri={A} defer fallback={icon} />);
  expect(seen()).toEqual([false, true]);
  await act(async () => jest.advanceTimersByTime(500));
  expect(seen()).toEqual([true, true]);
  await rerender(<AppImage uri={A} defer active={false} fallback={icon} />);
  expect(seen()).toEqual([false, true]);
  // No time has passed since it became active again, so the icon stays.
  await rerender(<AppImage uri={A} defer fallback={icon} />);
  expect(seen()).toEqual([false, true]);
});

test('pictures are fetched ahead once, a few at a time', () => {
  // The data address and the blank one are skipped without using up the limit of six.
  const list = ['data:image/png,x', '', ...Array.from({ length: 10 }, (_, at) => `${A}?${at}`)];
  const fetch = jest.mocked(Image.prefetch).mockRejectedValue(new Error('down'));
  const fetched = () => fetch.mock.calls.length;
  prefetchImages(list);
  expect(fetched()).toBe(6);
  prefetchImages(list);
  prefetchImages(list);
  // The second call fetched the four that were left and the third found nothing new: 6 + 4 = 10.
  expect(fetched()).toBe(10);
  clearPrefetchCache();
  prefetchImages(list);
  expect(fetched()).toBe(16);
});

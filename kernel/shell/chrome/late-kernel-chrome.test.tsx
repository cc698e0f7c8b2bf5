/*
 * Plays a failed and then a successful fetch of the chrome's script. A miss while idle stays
 * silent; a miss with a sheet open closes that sheet and shows a toast.
 */
import { act, screen } from '@testing-library/react-native';
import { currentChromeSheet, openSettings } from '@/kernel/surfaces/chrome/chrome-sheets';
import { renderInApp } from '@/testing/render-in-app';
import { toasts } from '@/testing/toasts';
import { LateKernelChrome } from './late-kernel-chrome';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables whose names
 * begin with `mock`.
 */
const mockNetwork = { isUp: false };
jest.mock('./kernel-chrome', () => {
  // A factory that throws leaves no module behind, so the next import runs it again and sees the
  // new `isUp`.
  if (!mockNetwork.isUp) {
    throw Object.assign(new Error('no connection'), { name: 'AsyncRequireError' });
  }
  const { Text } = jest.requireActual('react-native');
  return { KernelChrome: () => <Text>Chrome</Text> };
});

test('without its script the screens go on, and the next surface fetches it again', async () => {
  await renderInApp(<LateKernelChrome />);
  await act(async () => jest.advanceTimersByTime(1500));
  expect(toasts()).toEqual([]);

  await act(async () => openSettings());
  expect(currentChromeSheet()).toBeNull();
  expect(toasts()).toEqual(['Check your connection and try again.']);

  mockNetwork.isUp = true;
  await act(async () => {
    jest.advanceTimersByTime(40);
    openSettings();
  });
  expect(screen.getByText('Chrome')).toBeOnTheScreen();
  expect(currentChromeSheet()).toBe('settings');
});

/*
 * Renders the tab bar alone, with a made-up navigation state, and checks its tabs, its orb, its
 * link to the arc menu and its shape above the keyboard. Each test unmounts its bars, since the
 * handler for the arc actions is held outside React and would otherwise outlive the test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { BottomTabBarProps } from 'expo-router/js-tabs';
import { Keyboard, type KeyboardEvent } from 'react-native';
import { KernelProviders } from '@/kernel/shell/boot/kernel-providers';
import { openProfile } from '@/kernel/surfaces/chrome/chrome-sheets';
import { device } from '@/testing/fake-device';
import { settle } from '@/testing/settle';
import { toasts } from '@/testing/toasts';
import { performArcAction } from './arc/arc-menu-store';
import { KernelTabBar } from './kernel-tab-bar';

// Replaced so that the calls can be counted without opening a real sheet.
jest.mock('@/kernel/surfaces/chrome/chrome-sheets', () => ({ openProfile: jest.fn() }));

const SYSTEM_BAR = 48;

/**
 * The state has a single route, the focused one. The cast hides that the emitter and navigateToTab
 * are missing: a test that presses a tab would have to add them.
 */
async function showBar(focused: string) {
  const props = {
    state: { index: 0, routes: [{ key: focused, name: focused }] },
    insets: { top: 0, bottom: SYSTEM_BAR, left: 0, right: 0 },
  } as unknown as BottomTabBarProps;
  const bar = await render(<KernelTabBar {...props} />, { wrapper: KernelProviders });
  // The stored choices replace the defaults a moment later.
  await act(settle);
  return bar;
}

test("the tabs stand in the user's order, and a shelf lights Home", async () => {
  // Stored before the render, so that the bar finds it when it loads the user's choices.
  device.values.set('orvanta.tabOrder', '["today","create","index","wonder"]');
  const bar = await showBar('market');
  const tabs = screen.getAllByRole('tab').map((tab) => tab.props.accessibilityLabel);
  expect(tabs).toEqual(['Today', 'Create', 'Home', 'Wonder']);
  expect(screen.getByRole('tab', { selected: true })).toHaveAccessibleName('Home');
  await bar.unmount();
});

test('a long press on the orb steps through its icons and names each', async () => {
  const bar = await showBar('index');
  for (let presses = 0; presses < 3; presses += 1) {
    // The orb keeps its label while its icon changes, so the same query finds it at every press.
    await fireEvent(screen.getByRole('button', { name: 'Quick open' }), 'longPress');
  }
  expect(toasts()).toEqual(['Orb icon: Wand', 'Orb icon: Compass', 'Orb icon: Spark']);
  await bar.unmount();
});

// The second bar's handler replaces the first one's, so unmounting the first must not clear it.
// The first action therefore arrives, the second finds no handler, and the count is one.
test('the shortcuts of the arc menu act while there is a tab bar, also after an older one has gone', async () => {
  const bar = await showBar('index');
  const next = await showBar('index');
  await bar.unmount();
  performArcAction('profile');
  await next.unmount();
  performArcAction('profile');
  expect(openProfile).toHaveBeenCalledTimes(1);
});

test('above the keyboard the bar makes room for the phone’s own alone, which its height leaves out', async () => {
  const listen = jest.spyOn(Keyboard, 'addListener');
  const bar = await showBar('assistant');
  const event = { endCoordinates: { height: 300 } } as KeyboardEvent;
  // No real keyboard opens here: the listeners caught by the spy are called by hand with the
  // event.
  await act(async () => {
    for (const [name, hear] of listen.mock.calls) if (name === 'keyboardDidShow') hear(event);
  });
  expect(screen.queryByRole('tab')).toBeNull();
  // Found by its height, which must be exactly the inset that was passed in.
  const [room] = screen.container.queryAll(({ props }) => props.style?.height === SYSTEM_BAR);
  expect(room).toBeTruthy();
  await bar.unmount();
});

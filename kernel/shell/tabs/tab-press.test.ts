/*
 * Checks what a press does while Today is in front and a sheet holds the stage. The helper builds
 * a small fake of the tab bar, presses one tab and reports how often it switched and how often it
 * scrolled. The three outcomes are a switch, a scroll to the top, and neither when a screen
 * prevents the default.
 */
import type { BottomTabBarProps } from 'expo-router/js-tabs';
import { bindTabScrollTop } from '@/kernel/nav/tab-scroll-top';
import type { TabId } from '@/kernel/signals/pref-types';
import { clearStage, stageIsFree, takeStage } from '@/kernel/stage/stage';
import { tabPress } from './tab-press';

const scrollToday = jest.fn();
bindTabScrollTop('today', scrollToday);

/** Today is in front, with a sheet open. */
function press(name: TabId, defaultPrevented = false) {
  scrollToday.mockClear();
  clearStage();
  takeStage('sheet', () => {});
  // The expectation runs inside the call, so it proves the order: the stage must already be free
  // when the switch happens, not merely afterwards.
  const navigateToTab = jest.fn(() => expect(stageIsFree()).toBe(true));
  tabPress({
    state: {
      index: 1,
      routes: ['index', 'today', 'create'].map((tab) => ({ key: tab, name: tab })),
    },
    emitter: { emit: () => ({ defaultPrevented }) } as unknown as BottomTabBarProps['emitter'],
    navigateToTab,
  })(name);
  return { switches: navigateToTab.mock.calls.length, scrolls: scrollToday.mock.calls.length };
}

test('a press on another tab closes what is open, then switches', () => {
  expect(press('create')).toEqual({ switches: 1, scrolls: 0 });
});

test('a press on the tab in front brings it back to its top', () => {
  expect(press('today')).toEqual({ switches: 0, scrolls: 1 });
});

test.each(['today', 'create'] as const)('a screen may keep the press on %s to itself', (name) => {
  expect(press(name, true)).toEqual({ switches: 0, scrolls: 0 });
});

/*
 * Builds the handler that the tab bar calls with a tab's name. A tab without a route in the
 * navigator is opened by its address; for the others a tabPress event goes out first, and its
 * answer decides between staying and switching.
 */
import type { BottomTabBarProps } from 'expo-router/js-tabs';
import { dismissKeyboard } from '@/kernel/keyboard/keyboard';
import { leaveStageForScreen, navigateScreen } from '@/kernel/nav/go-screen';
import { scrollTabToTop } from '@/kernel/nav/tab-scroll-top';
import { hapticLight } from '@/kernel/platform/haptics';
import type { TabId } from '@/kernel/signals/pref-types';
import { setArcMenuOpen } from './arc/arc-menu-store';

type Router = Pick<BottomTabBarProps, 'state' | 'emitter' | 'navigateToTab'>;

/** What a press on a tab does: switch to it, or bring the one in front back to its top. */
export function tabPress({ state, emitter, navigateToTab }: Router): (name: TabId) => void {
  return (name) => {
    hapticLight();
    dismissKeyboard();
    const href = name === 'index' ? '/' : `/${name}`;
    const route = state.routes.find((known) => known.name === name);
    if (!route) {
      setArcMenuOpen(false);
      navigateScreen(href);
      return;
    }
    // Must be emitted before anything is decided: a listener may prevent the default, which stops
    // both the scroll and the switch.
    const event = emitter.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
    const isFocused = state.routes[state.index]?.name === name;
    if (event.defaultPrevented || isFocused) {
      setArcMenuOpen(false);
      if (!event.defaultPrevented) scrollTabToTop(name);
      return;
    }
    // The stage is cleared before the switch, so that nothing opened over the old tab is left
    // above the new one.
    leaveStageForScreen(href);
    navigateToTab(route.key);
  };
}

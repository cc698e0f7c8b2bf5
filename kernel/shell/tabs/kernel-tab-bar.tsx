/*
 * Draws the tab bar for the navigator and ties it to the arc menu. The focused route, the chosen
 * style and order, the theme and the insets decide how it looks and which slots it gets. One press
 * function, made from the navigator's props, serves the tabs and the arc actions alike. The bar
 * also tells the menu's store how high the menu must end.
 */
import type { BottomTabBarProps } from 'expo-router/js-tabs';
import { useEffect, useSyncExternalStore } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useTabBarStyle, useTabOrder } from '@/kernel/hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useKeyboardInset } from '@/kernel/keyboard/use-keyboard-inset';
import { usesFloatSlots, usesWideSlots } from '@/kernel/nav/tab-bar-style';
import { isShelfTabId } from '@/kernel/nav/tab-table';
import { ariaWebOnly } from '@/kernel/ui/a11y/aria-web-only';
import { columnSide } from '@/kernel/ui/layout/column';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import {
  currentArcMenu,
  setArcMenuBottom,
  setArcMenuOpen,
  subscribeArcMenu,
  toggleArcMenu,
} from './arc/arc-menu-store';
import { arcMenuBottom, tabBarLook } from './tab-bar-look';
import { tabPress } from './tab-press';
import { KernelFloatSlots, KernelLineSlots, KernelWideSlots } from './tab-slots';
import { useArcActions } from './use-arc-actions';

export function KernelTabBar({ state, emitter, navigateToTab, insets }: BottomTabBarProps) {
  const copy = useTexts();
  const colors = useColors();
  const isDark = useIsDark();
  const style = useTabBarStyle();
  const tabOrder = useTabOrder();
  const keyboardUp = useKeyboardInset() > 0;
  // Read from the store, not kept here, since the menu can also be closed from its own layer or by
  // a sheet that takes the stage.
  const arcOpen = useSyncExternalStore(subscribeArcMenu, currentArcMenu).open;
  const go = tabPress({ state, emitter, navigateToTab });
  const side = columnSide(useWindowDimensions().width);
  const arcBottom = arcMenuBottom(style, insets.bottom);

  // These hooks must stay above the early return below: React needs the same hooks in every
  // render, also while the keyboard is up.
  useArcActions(go);
  // In an effect, because the store wakes its subscribers, this bar among them. An unchanged
  // height is ignored there.
  useEffect(() => setArcMenuBottom(arcBottom), [arcBottom]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the menu fits the bar it was opened over
  useEffect(() => setArcMenuOpen(false), [style]);

  // While the keyboard is up, only the height of the phone's own bar is left: the keyboard stands on that bar, and its
  // reported height leaves it out.
  if (keyboardUp) return <View style={{ height: insets.bottom }} />;

  // A shelf has no tab of its own, so `market` lights `index`.
  const routeName = state.routes[state.index]?.name;
  const focusedName = isShelfTabId(routeName) ? 'index' : routeName;
  const darkSurface = focusedName === 'wonder';
  const Slots = slotsFor(style);
  return (
    <View
      {...ariaWebOnly({ role: 'navigation' })}
      style={tabBarLook(style, colors, darkSurface, insets.bottom, isDark, side)}
    >
      <Slots
        copy={copy}
        focusedName={focusedName}
        go={go}
        arcOpen={arcOpen}
        darkSurface={darkSurface}
        onToggleArc={toggleArcMenu}
        tabOrder={tabOrder}
      />
    </View>
  );
}

/**
 * Float is asked about first and so wins over wide; a style that is neither gets the line slots.
 */
function slotsFor(style: Parameters<typeof usesFloatSlots>[0]) {
  if (usesFloatSlots(style)) return KernelFloatSlots;
  return usesWideSlots(style) ? KernelWideSlots : KernelLineSlots;
}

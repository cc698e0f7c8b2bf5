import { Tabs } from 'expo-router/js-tabs';
import { StyleSheet, View } from 'react-native';
import { useTabOrder } from '@/kernel/hooks';
import type { CopyTree } from '@/kernel/i18n/copy-types';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useTabGroup } from '@/kernel/nav/tab-group';
import { sortTabsByOrder } from '@/kernel/nav/tab-order';
import {
  ALL_TABS,
  isShelfTabId,
  isShelfTabPath,
  SHELF_TAB_IDS,
  type TabRoute,
  titleForTab,
} from '@/kernel/nav/tab-table';
import { isWonderPath, useTabPath, WONDER_NIGHT } from '@/kernel/nav/use-tab-path';
import { TabsHeader } from '@/kernel/shell/header/tabs-header';
import type { TabId } from '@/kernel/signals/pref-types';
import { MainPart } from '@/kernel/ui/layout/main-part';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { KernelTabBar } from './kernel-tab-bar';

/** The frame of the tab group. All its routes are declared, for the router draws no other. */
export function AppTabBar() {
  const copy = useTexts();
  const { bg } = useColors();
  const tabOrder = useTabOrder();
  const path = useTabPath();
  useTabGroup();
  return (
    <View style={[styles.frame, { backgroundColor: isWonderPath(path) ? WONDER_NIGHT : bg }]}>
      {!isShelfTabPath(path) && <TabsHeader />}
      <Tabs
        // Back through the tabs as they were visited, not at once to the first one.
        backBehavior="history"
        tabBar={(props) => <KernelTabBar {...props} />}
        screenOptions={{ headerShown: false }}
        screenLayout={({ children }) => <MainPart>{children}</MainPart>}
      >
        {tabRoutes(tabOrder).map((name) => (
          <Tabs.Screen
            key={name}
            name={name}
            options={{
              title: routeTitle(name, copy),
              // Opaque, for the tabs that were shown before lie beneath.
              sceneStyle: { backgroundColor: name === 'wonder' ? WONDER_NIGHT : bg },
            }}
          />
        ))}
      </Tabs>
    </View>
  );
}

/** The tabs of the bar first, in the user's order. */
function tabRoutes(order: readonly TabId[]): TabRoute[] {
  const all = [...sortTabsByOrder(order), ...ALL_TABS].map(({ id }) => id);
  return [...new Set<TabRoute>([...all, ...SHELF_TAB_IDS])];
}

function routeTitle(name: TabRoute, copy: CopyTree): string {
  return isShelfTabId(name) ? name : titleForTab(name, copy);
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
});

import { Tabs } from 'expo-router/js-tabs';
import { StyleSheet, View } from 'react-native';
import type { CopyTree } from '@/kernel/i18n/copy-types';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useTabGroup } from '@/kernel/nav/tab-group';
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
import { MainPart } from '@/kernel/ui/layout/main-part';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { KernelTabBar } from './kernel-tab-bar';

/**
 * All routes of the group, because the router draws only those named here. They stand in the router's own order, the
 * first tab and then the shorter names: in any other order it would draw the first screen twice.
 */
const ROUTES: readonly TabRoute[] = [...ALL_TABS.map(({ id }) => id), ...SHELF_TAB_IDS].sort(
  (a, b) =>
    Number(b === 'index') - Number(a === 'index') || a.length - b.length || (a < b ? -1 : 1),
);

/** The frame of the tab group. */
export function AppTabBar() {
  const copy = useTexts();
  const { bg } = useColors();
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
        {ROUTES.map((name) => (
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

function routeTitle(name: TabRoute, copy: CopyTree): string {
  return isShelfTabId(name) ? name : titleForTab(name, copy);
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
});

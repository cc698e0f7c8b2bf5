/*
 * Puts together the appearance sheet from sections that mostly look after themselves. This
 * component only supplies the workspace grid: it builds the views, passes the current path in
 * readable form and handles the choice of a view, which closes the sheet and moves to the view's
 * screen.
 */
import { StyleSheet, View } from 'react-native';
import { SETTINGS_TEXTS } from '@/kernel/i18n/english/settings';
import { useTexts } from '@/kernel/i18n/use-texts';
import { navigateScreen } from '@/kernel/nav/go-screen';
import { useAppPathname } from '@/kernel/nav/route-hooks';
import { closeChromeSheet } from '@/kernel/surfaces/chrome/chrome-sheets';
import { space } from '@/kernel/ui/theme/tokens';
import { LivePinRow } from './appearance/live-pin-row';
import { PanelSearch } from './appearance/panel-search';
import { PanelShortcuts } from './appearance/shortcuts';
import { SettingsSystemSection } from './appearance/system-section';
import { TabOrderManager } from './appearance/tab-order-manager';
import { DropdownWorkspaceGrid } from './appearance/workspace-grid';
import { createWorkspaceViews, readPath, type WorkspaceView } from './appearance/workspace-views';
import { SettingsSection } from './rows/settings-section';
import { TabStyleSwitcher } from './tab-style-switcher';
import { SettingsThemeSection } from './theme-section';

/** The body of the appearance sheet: how the app looks, and then the ways to its main places. */
export function KernelAppearancePanel() {
  const { dropdown } = useTexts(SETTINGS_TEXTS);
  // The raw pathname has to pass through readPath before views are compared with it:
  // '/(tabs)/index' and '/' both stand for the standard view, and '/today/' counts despite its
  // last slash.
  const path = readPath(useAppPathname());

  // Closes the sheet before moving, so that it does not stay open over the screen just chosen.
  function go({ href }: WorkspaceView) {
    closeChromeSheet();
    navigateScreen(href);
  }

  return (
    <View style={styles.sections}>
      <SettingsThemeSection />
      <TabStyleSwitcher />
      <TabOrderManager />
      <SettingsSystemSection />
      <SettingsSection title={dropdown.quickShortcuts}>
        <PanelSearch />
        <PanelShortcuts />
      </SettingsSection>
      <SettingsSection title={dropdown.workspaceViews}>
        <DropdownWorkspaceGrid views={createWorkspaceViews()} path={path} onSelect={go} />
        <LivePinRow />
      </SettingsSection>
    </View>
  );
}

const styles = StyleSheet.create({ sections: { gap: space.xl, paddingVertical: space.sm } });

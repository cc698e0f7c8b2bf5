import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { space } from '@/kernel/ui/theme/tokens';
import { TabStyleSwitcher } from './tab-style-switcher';
import { SettingsThemeSection } from './theme-section';

interface KernelAppearancePanelProps {
  /** The user leaves for another screen. */
  onOpen?: () => void;
}

/** The body of the appearance sheet. */
export const KernelAppearancePanel: ComponentType<KernelAppearancePanelProps> = () => (
  <View style={styles.sections}>
    <SettingsThemeSection />
    <TabStyleSwitcher />
  </View>
);

const styles = StyleSheet.create({ sections: { gap: space.lg } });

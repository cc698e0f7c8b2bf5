import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppCard } from '@/kernel/ui/layout/app-card';
import { radius, space } from '@/kernel/ui/theme/tokens';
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
    <AppCard style={styles.card}>
      <TabStyleSwitcher />
    </AppCard>
  </View>
);

const styles = StyleSheet.create({
  sections: { gap: space.lg },
  // As round as the sections above.
  card: { borderRadius: radius.lg },
});

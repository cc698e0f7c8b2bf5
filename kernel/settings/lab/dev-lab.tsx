/*
 * Stacks the developer sections: the channel choice, the kernel notes and the gateway. It takes no
 * props and holds no state. The channel section brings its own titled frame, whereas the notes are
 * only content and get their SettingsSection and title here.
 */
import { StyleSheet, View } from 'react-native';
import { SETTINGS_TEXTS } from '@/kernel/i18n/english/settings';
import { useTexts } from '@/kernel/i18n/use-texts';
import { SettingsSection } from '@/kernel/settings/rows/settings-section';
import { space } from '@/kernel/ui/theme/tokens';
import { SettingsChannelSection } from './channel-section';
import { SettingsGatewaySection } from './gateway-section';
import { SettingsKernelNotes } from './principle-list';

/** For those who build the app. It stands in place of the settings. */
export function SettingsDevLab() {
  const { kernelNotes } = useTexts(SETTINGS_TEXTS);
  return (
    <View style={styles.lab}>
      <SettingsChannelSection />
      <SettingsSection title={kernelNotes}>
        <SettingsKernelNotes />
      </SettingsSection>
      <SettingsGatewaySection />
    </View>
  );
}

const styles = StyleSheet.create({ lab: { gap: space.xl, paddingVertical: space.sm } });

import { type ComponentType, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useResetAllSettings } from '@/kernel/hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { showResetReceipt } from '@/kernel/prefs/pref-receipts';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { AppConfirm } from '@/kernel/ui/modals/app-confirm';
import { space } from '@/kernel/ui/theme/tokens';
import { SettingsLocaleSection } from './locale-section';
import { SettingsThemeSection } from './theme-section';

interface SettingsSheetProps {
  labOpen: boolean;
  onLabChange: (open: boolean) => void;
}

/** The body of the settings sheet. It has no developer lab yet, so nothing opens one. */
export const SettingsSheet: ComponentType<SettingsSheetProps> = () => (
  <View style={styles.sections}>
    <SettingsLocaleSection />
    <SettingsThemeSection />
    <ResetAllButton />
  </View>
);

function ResetAllButton() {
  const { settings } = useTexts();
  const resetAll = useResetAllSettings();
  const [asking, setAsking] = useState(false);
  const [busy, setBusy] = useState(false);

  async function reset() {
    setAsking(false);
    setBusy(true);
    showResetReceipt(await resetAll());
    setBusy(false);
  }

  return (
    <>
      <AppButton
        variant="danger"
        label={settings.resetAll}
        busy={busy}
        onPress={() => setAsking(true)}
      />
      <AppConfirm
        visible={asking}
        title={settings.resetAll}
        tone="danger"
        onConfirm={() => void reset()}
        onClose={() => setAsking(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  sections: { gap: space.lg },
});

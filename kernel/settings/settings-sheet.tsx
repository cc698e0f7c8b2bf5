/*
 * Chooses between the developer lab and the ordinary settings, which it lays out in four titled
 * groups. Whether the lab is open belongs to the parent: the entry at the end only asks for it
 * through `onLabChange`, and the swap happens when `labOpen` comes back true.
 */
import { StyleSheet, View } from 'react-native';
import { isReleaseBuild } from '@/kernel/env/app-channel';
import { useSessionIdentityKey } from '@/kernel/hooks';
import { SETTINGS_TEXTS } from '@/kernel/i18n/english/settings';
import { useTexts } from '@/kernel/i18n/use-texts';
import { space } from '@/kernel/ui/theme/tokens';
import { SettingsAboutSection } from './about/about-section';
import { SettingsInfoSection } from './about/info-section';
import { SettingsAccountSection } from './account/account-section';
import { SettingsDevLab } from './lab/dev-lab';
import { SettingsDevLabEntry } from './lab/dev-lab-entry';
import { SettingsLocaleSection } from './locale-section';
import { SettingsGroup } from './rows/settings-group';
import { SettingsStorageSection } from './storage/storage-section';

interface SettingsSheetProps {
  /** The lab stands in place of the settings. */
  labOpen: boolean;
  /**
   * Called here with true only; nothing in this component closes the lab.
   */
  onLabChange: (open: boolean) => void;
}

/** The body of the settings sheet. */
export function SettingsSheet({ labOpen, onLabChange }: SettingsSheetProps) {
  const { groups } = useTexts(SETTINGS_TEXTS);
  // Serves as the React key of the storage section. When it changes, that section is mounted
  // afresh, so a question left open for one account can't be confirmed for the next. Both hooks
  // stand before the early return, because React needs them on each render.
  const account = useSessionIdentityKey();
  if (labOpen) return <SettingsDevLab />;
  return (
    <View style={styles.groups}>
      <SettingsGroup title={groups.account}>
        <SettingsAccountSection />
      </SettingsGroup>
      <SettingsGroup title={groups.preference}>
        <SettingsLocaleSection />
      </SettingsGroup>
      <SettingsGroup title={groups.system}>
        {/* What is asked there is asked of one account. */}
        <SettingsStorageSection key={account} />
      </SettingsGroup>
      <SettingsGroup title={groups.about}>
        <SettingsAboutSection />
        <SettingsInfoSection />
        {!isReleaseBuild() && <SettingsDevLabEntry onPress={() => onLabChange(true)} />}
      </SettingsGroup>
    </View>
  );
}

const styles = StyleSheet.create({
  groups: { gap: space.xxl, paddingTop: space.sm },
});

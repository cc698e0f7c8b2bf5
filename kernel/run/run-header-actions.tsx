import { StyleSheet, View } from 'react-native';
import { RUN_SCREEN_TEXTS } from '@/kernel/i18n/modules/run-screen/en';
import { useTexts } from '@/kernel/i18n/use-texts';
import { openAssistant } from '@/kernel/surfaces/overlay/overlay-store';
import { AppIconButton } from '@/kernel/ui/buttons/app-icon-button';
import { accentInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { setAppRefineOpen } from './app-refine';
import { clearMicroAppCache } from './page-cache';

interface RunHeaderActionsProps {
  appId?: string | null;
  /** Whoever owns the app may have the assistant improve it. */
  isOwner: boolean;
  onReload: () => void;
}

/** What the header of a running app offers. */
export function RunHeaderActions({ appId, isOwner, onReload }: RunHeaderActionsProps) {
  const texts = useTexts(RUN_SCREEN_TEXTS);

  function ask() {
    setAppRefineOpen(isOwner);
    openAssistant();
  }

  function reload() {
    // Not what the user has had improved: that page has a reset of its own.
    if (appId) clearMicroAppCache(appId);
    onReload();
    showToast(texts.appReloaded);
  }

  return (
    <View style={styles.row}>
      <AppIconButton
        name="robot"
        color={accentInk(useColors(), useIsDark())}
        accessibilityLabel={texts.aiCopilot}
        onPress={ask}
      />
      <AppIconButton name="refresh" accessibilityLabel={texts.reloadApp} onPress={reload} />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 4 } });

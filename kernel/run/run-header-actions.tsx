import { StyleSheet, View } from 'react-native';
import { setAppRefineOpen } from '@/kernel/apps/app-refine';
import { RUN_SCREEN_TEXTS } from '@/kernel/i18n/english/run-screen';
import { useTexts } from '@/kernel/i18n/use-texts';
import { openAssistant } from '@/kernel/surfaces/overlay/overlay-store';
import { AppIconButton } from '@/kernel/ui/buttons/app-icon-button';
import { accentInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';

interface RunHeaderActionsProps {
  /** Whoever owns the app may have the assistant improve it. */
  isOwner: boolean;
  /** False where an app is yet to be found. */
  hasApp?: boolean;
  onReload: () => void;
}

/** What the header of a running app offers. */
export function RunHeaderActions({ isOwner, hasApp = true, onReload }: RunHeaderActionsProps) {
  const texts = useTexts(RUN_SCREEN_TEXTS);

  function ask() {
    setAppRefineOpen(isOwner);
    openAssistant();
  }

  return (
    <View style={styles.row}>
      <AppIconButton
        name="robot"
        color={accentInk(useColors(), useIsDark())}
        accessibilityLabel={texts.aiCopilot}
        onPress={ask}
      />
      {hasApp && (
        <AppIconButton name="refresh" accessibilityLabel={texts.reloadApp} onPress={onReload} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 4 } });

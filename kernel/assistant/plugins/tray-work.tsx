import { StyleSheet, View } from 'react-native';
import { useRefinePhase } from '@/kernel/assistant/prompts/use-refine-phase';
import { useTexts } from '@/kernel/i18n/use-texts';
import { PanelButton } from '@/kernel/ui/empty/panel-button';
import { AppSpinner } from '@/kernel/ui/progress/app-spinner';
import { space } from '@/kernel/ui/theme/tokens';

/** A work is being handed over to the platform. */
export function TrayWork({ onStop }: { onStop: () => void }) {
  const { assistant, home, refine } = useTexts();
  const isRefining = useRefinePhase();
  return (
    <View style={styles.row}>
      <View style={styles.words}>
        <AppSpinner inline label={isRefining ? refine.working : home.intentBusy} />
      </View>
      <PanelButton label={assistant.stop} onPress={onStop} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  words: { flex: 1, minWidth: 0, alignItems: 'flex-start' },
});

/*
 * Shows that a work is being started, with a spinner, a word on the current step and a button to
 * stop it. Stopping itself is left to the owner.
 */
import { StyleSheet, View } from 'react-native';
import { useRefinePhase } from '@/kernel/assistant/prompts/use-refine-phase';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { useTexts } from '@/kernel/i18n/use-texts';
import { PanelButton } from '@/kernel/ui/empty/panel-button';
import { AppSpinner } from '@/kernel/ui/progress/app-spinner';
import { space } from '@/kernel/ui/theme/tokens';

/** A work is being handed over to the platform. */
export function TrayWork({ onStop }: { onStop: () => void }) {
  const { common, refine } = useTexts();
  const home = useTexts(HOME_TEXTS);
  // The label follows the phase: one text while the prompt is being refined, another for the rest
  // of the wait.
  const isRefining = useRefinePhase();
  return (
    <View style={styles.row}>
      <View style={styles.words}>
        <AppSpinner inline label={isRefining ? refine.working : home.intentBusy} />
      </View>
      <PanelButton label={common.stop} onPress={onStop} />
    </View>
  );
}

/**
 * The words take the free width and stay at the start, which keeps the button at the end of the
 * row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  words: { flex: 1, minWidth: 0, alignItems: 'flex-start' },
});

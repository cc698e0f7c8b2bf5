/*
 * A card with a single row; where a press leads is left to whoever mounts it, through onPress.
 */
import { useTexts } from '@/kernel/i18n/use-texts';
import { SettingsCard } from '@/kernel/settings/rows/settings-card';
import { SettingsRow } from '@/kernel/settings/rows/settings-row';

/** Only builds for developers show it. */
export function SettingsDevLabEntry({ onPress }: { onPress: () => void }) {
  const { devLab, devLabHint } = useTexts().settings;
  return (
    <SettingsCard>
      <SettingsRow label={devLab} hint={devLabHint} onPress={onPress} />
    </SettingsCard>
  );
}

/*
 * Shows the channel choice as two pills, dev and prod. Their ids are the values read and set
 * through the app channel hooks, while the labels are translated text; the section keeps no state,
 * so the pills follow the stored channel.
 */
import { useAppChannel, useSetAppChannel } from '@/kernel/hooks';
import { SETTINGS_TEXTS } from '@/kernel/i18n/english/settings';
import { useTexts } from '@/kernel/i18n/use-texts';
import { SettingsSection } from '@/kernel/settings/rows/settings-section';
import { ChoicePills } from '@/kernel/ui/controls/choice-pills';

/** Which modules are open. The choice holds until the settings are reset. */
export function SettingsChannelSection() {
  const { channel, channelDesc, channelDev, channelProd } = useTexts(SETTINGS_TEXTS);
  return (
    <SettingsSection title={channel} caption={channelDesc}>
      <ChoicePills
        label={channel}
        options={[
          { id: 'dev', label: channelDev },
          { id: 'prod', label: channelProd },
        ]}
        value={useAppChannel()}
        onChange={useSetAppChannel()}
      />
    </SettingsSection>
  );
}

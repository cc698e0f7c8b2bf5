/*
 * Shows a card with a switch for haptics and, where the module for it is on, a second one for the
 * assistant's floating button. Each switch takes its value from one hook and hands changes to the
 * setter from another, so the section keeps no state of its own.
 */
import {
  useFabVisible,
  useHapticEnabled,
  useSetFabVisible,
  useSetHapticEnabled,
} from '@/kernel/hooks';
import { SETTINGS_TEXTS } from '@/kernel/i18n/english/settings';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useModuleOn } from '@/kernel/modules/module-gate';
import { SettingsCard, SettingsDivider } from '@/kernel/settings/rows/settings-card';
import { SettingsSection } from '@/kernel/settings/rows/settings-section';
import { SettingsSwitchRow } from '@/kernel/ui/rows/switch-row';

/** How the app feels, and whether the assistant's button floats above it. */
export function SettingsSystemSection() {
  const { headerPrefs } = useTexts().shell;
  const { haptic, hapticDesc, fabVisible, fabVisibleDesc } = useTexts(SETTINGS_TEXTS);
  // Decides only whether the row is shown. With the module off, the divider goes along with the
  // switch, and the stored preference is left as it was. The hooks for that preference still run,
  // since React needs the same hooks on each render.
  const offersButton = useModuleOn('assistant.fab');
  const isHaptic = useHapticEnabled();
  const setHaptic = useSetHapticEnabled();
  const showsButton = useFabVisible();
  const setShowsButton = useSetFabVisible();
  return (
    <SettingsSection title={headerPrefs}>
      <SettingsCard>
        <SettingsSwitchRow
          label={haptic}
          hint={hapticDesc}
          value={isHaptic}
          onValueChange={setHaptic}
        />
        {offersButton && (
          <>
            <SettingsDivider />
            <SettingsSwitchRow
              label={fabVisible}
              hint={fabVisibleDesc}
              value={showsButton}
              onValueChange={setShowsButton}
            />
          </>
        )}
      </SettingsCard>
    </SettingsSection>
  );
}

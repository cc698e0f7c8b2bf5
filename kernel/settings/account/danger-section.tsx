/*
 * Offers signing out and deleting the account, and locks both while either would be out of place.
 * A press only passes the chosen way to ask; the same danger object is spread into AccountConfirm,
 * so the rows and the confirmation work on one shared state that the parent owns.
 */
import { AUTH_TEXTS } from '@/kernel/i18n/english/auth';
import { PROFILE_EDIT_TEXTS } from '@/kernel/i18n/english/profile-edit';
import { SETTINGS_TEXTS } from '@/kernel/i18n/english/settings';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AccountConfirm } from '@/kernel/profile/account/account-confirm';
import type { AccountDanger } from '@/kernel/profile/account/use-account-danger';
import { SettingsCard, SettingsDivider } from '@/kernel/settings/rows/settings-card';
import { SettingsRow } from '@/kernel/settings/rows/settings-row';
import { SettingsSection } from '@/kernel/settings/rows/settings-section';

interface DangerSectionProps {
  danger: AccountDanger;
  /** Why neither can be done at this moment. */
  holding: string | null;
}

/** The two ways out of an account. */
export function DangerSection({ danger, holding }: DangerSectionProps) {
  const { settings } = useTexts();
  const auth = useTexts(AUTH_TEXTS);
  const { dangerTitle, dangerCaption } = useTexts(PROFILE_EDIT_TEXTS);
  const { deleteAccountDesc } = useTexts(SETTINGS_TEXTS);
  const { ask, deleting } = danger;
  // A running deletion blocks signing out as well. With deleting true and holding null both rows
  // are disabled, the second is busy with its working label, and only that one has a hint. When
  // holding is set, it replaces the description there.
  const isHeld = deleting || holding !== null;
  return (
    <SettingsSection title={dangerTitle} caption={dangerCaption}>
      <SettingsCard>
        <SettingsRow
          label={auth.signOut}
          hint={holding}
          chevron={false}
          disabled={isHeld}
          onPress={() => ask('sign-out')}
        />
        <SettingsDivider />
        <SettingsRow
          danger
          label={deleting ? settings.deleteWorking : settings.deleteAccount}
          hint={holding ?? deleteAccountDesc}
          chevron={false}
          busy={deleting}
          disabled={isHeld}
          onPress={() => ask('delete')}
        />
      </SettingsCard>
      <AccountConfirm {...danger} />
    </SettingsSection>
  );
}

/*
 * Stacks the profile: the avatar card, a sign-in button for guests, the rows that lead on, and the
 * ways out of the account. The session decides which of these appear. A row can open one of the
 * income sheets by setting the state held here, and closing the sheet sets it back to null.
 * Signing out and deleting both go through one shared confirmation.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSession } from '@/kernel/hooks';
import { AUTH_TEXTS } from '@/kernel/i18n/english/auth';
import { MEMBERSHIP_TEXTS } from '@/kernel/i18n/english/membership';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useStoreErrand } from '@/kernel/payments/store/store-line';
import { openAuth } from '@/kernel/surfaces/chrome/chrome-sheets';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { space } from '@/kernel/ui/theme/tokens';
import { AccountConfirm } from './account/account-confirm';
import { useAccountDanger } from './account/use-account-danger';
import { type IncomeSheet, IncomeSheets } from './income-sheets';
import { usePanelRows } from './panel-rows';
import { ProfileAvatarCard } from './profile-avatar-card';
import { ProfileRow } from './profile-row';

/** The body of the profile sheet and of the profile tab. */
export function KernelProfilePanel() {
  const { common } = useTexts();
  // Any other kind of session counts as not signed in.
  const signedIn = useSession().kind === 'signed-in';
  const [income, setIncome] = useState<IncomeSheet | null>(null);
  // usePanelRows is a hook although it stands inside the markup, so it must run on every render
  // and may not move behind a condition. The icon serves as the key, so no two rows may share one.
  // Without a sign-in the sheets get null, whatever income holds.
  return (
    <View style={styles.panel}>
      <ProfileAvatarCard />
      {!signedIn && <AppButton label={common.signIn} onPress={openAuth} />}
      <View style={styles.rows}>
        {usePanelRows(signedIn, setIncome).map((row) => (
          <ProfileRow key={row.icon} {...row} />
        ))}
      </View>
      {signedIn && <WaysOut />}
      <IncomeSheets open={signedIn ? income : null} onClose={() => setIncome(null)} />
    </View>
  );
}

function WaysOut() {
  const { settings } = useTexts();
  const auth = useTexts(AUTH_TEXTS);
  const { holding } = useTexts(MEMBERSHIP_TEXTS).storeLine;
  const errand = useStoreErrand();
  // If there is a store errand, its text is looked up in holding and handed on; otherwise the
  // empty value itself is passed.
  const danger = useAccountDanger(errand && holding[errand]);
  // While the deletion runs, signing out is disabled and the delete row shows that it is working.
  const { ask, deleting } = danger;
  return (
    <View style={styles.rows}>
      <ProfileRow
        icon="external"
        label={auth.signOut}
        disabled={deleting}
        onPress={() => ask('sign-out')}
      />
      <ProfileRow
        danger
        icon="trash"
        label={deleting ? settings.deleteWorking : settings.deleteAccount}
        busy={deleting}
        onPress={() => ask('delete')}
      />
      <AccountConfirm {...danger} />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: space.lg },
  rows: { gap: space.sm },
});

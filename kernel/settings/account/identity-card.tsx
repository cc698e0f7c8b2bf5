/*
 * Shows the account as a row that leads to the profile editor, or for a guest a row that leads to
 * signing in. Below it, when the tier module is on, stands the membership row, which joins the
 * wallet's tier and renewal date with the state of the recheck into one value and one hint. The
 * membership row does not depend on being signed in.
 */
import { useSession } from '@/kernel/hooks';
import { AUTH_TEXTS } from '@/kernel/i18n/english/auth';
import { BENEFITS_TEXTS } from '@/kernel/i18n/english/benefits';
import { MEMBERSHIP_TEXTS } from '@/kernel/i18n/english/membership';
import { PROFILE_EDIT_TEXTS } from '@/kernel/i18n/english/profile-edit';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useModuleOn } from '@/kernel/modules/module-gate';
import { useRenewalDate } from '@/kernel/payments/membership/use-renewal-date';
import { useAccountView } from '@/kernel/profile/use-account-view';
import { SettingsCard, SettingsDivider } from '@/kernel/settings/rows/settings-card';
import { SettingsRow } from '@/kernel/settings/rows/settings-row';
import { openAuth, openProfileEdit, openVip } from '@/kernel/surfaces/chrome/chrome-sheets';
import { heldTierLabel } from '@/kernel/wallet/chip-readings';
import { useTierRecheck } from '@/kernel/wallet/use-recheck';
import { useWalletBalance } from '@/kernel/wallet/use-wallet-balance';
import { membershipHint } from './membership-hint';

/** Who is signed in, and as what. */
export function IdentityCard() {
  const auth = useTexts(AUTH_TEXTS);
  const { entryHint } = useTexts(PROFILE_EDIT_TEXTS);
  // The email is a hint only if it adds something: when the name shown is the email itself, or
  // there is no email, the entry hint takes its place.
  const { name, email } = useAccountView();
  const showsTier = useModuleOn('vip.tier');
  return (
    <SettingsCard>
      {useSession().kind === 'signed-in' ? (
        <SettingsRow
          label={name}
          hint={email && email !== name ? email : entryHint}
          onPress={openProfileEdit}
        />
      ) : (
        <SettingsRow label={auth.entryTitle} hint={auth.entryHint} onPress={openAuth} />
      )}
      {showsTier && <SettingsDivider />}
      {showsTier && <MembershipRow />}
    </SettingsCard>
  );
}

function MembershipRow() {
  const copy = useTexts();
  // Merged because membershipHint takes its words from all three sets. If two sets shared a key,
  // the later spread would win.
  const texts = {
    ...useTexts(BENEFITS_TEXTS),
    ...useTexts(MEMBERSHIP_TEXTS),
    ...useTexts(PROFILE_EDIT_TEXTS),
  };
  const { membershipTier, membershipSource, membershipRenewsAt } = useWalletBalance();
  const renewal = useRenewalDate(membershipRenewsAt, useLocale());
  const { missing, unreached, recheck } = useTierRecheck();
  // Goes to the row as its value and also into membershipHint, which names a renewal day only when
  // both a tier and a day are there.
  const tier = heldTierLabel(membershipTier, membershipSource, copy);

  // The recheck is started only after one that did not get through, and the plans open without
  // waiting for it.
  function open() {
    if (unreached) recheck();
    openVip();
  }

  return (
    <SettingsRow
      label={copy.shell.vipLearn}
      value={tier}
      hint={membershipHint({ missing, unreached }, { tier, renewal }, texts)}
      onPress={open}
    />
  );
}

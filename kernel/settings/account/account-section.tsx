/*
 * Stacks the account parts of the settings: identity, store, feedback, blocked creators and, for a
 * signed-in user, the ways out. The state of a deletion lives here because two children need it:
 * the store section stops its actions by it, and the danger section shows and drives it.
 */
import { useState } from 'react';
import { useSession } from '@/kernel/hooks';
import { MEMBERSHIP_TEXTS } from '@/kernel/i18n/english/membership';
import { MODERATION_TEXTS } from '@/kernel/i18n/english/moderation';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useStoreErrand } from '@/kernel/payments/store/store-line';
import { useAccountDanger } from '@/kernel/profile/account/use-account-danger';
import { SettingsFeedbackSection } from '@/kernel/settings/feedback/feedback-entry';
import { SettingsCard } from '@/kernel/settings/rows/settings-card';
import { SettingsRow } from '@/kernel/settings/rows/settings-row';
import { SettingsBlockedSheet } from './blocked-creators-sheet';
import { DangerSection } from './danger-section';
import { IdentityCard } from './identity-card';
import { SettingsStoreSection } from './store-section';

/** Who one is here, what one has bought and whom one has blocked. */
export function SettingsAccountSection() {
  const signedIn = useSession().kind === 'signed-in';
  const texts = useTexts(MEMBERSHIP_TEXTS).storeLine;
  const errand = useStoreErrand();
  // Without an errand this stays null, which the danger section reads as free to act. With one it
  // is the text that explains the wait.
  const holding = errand && texts.holding[errand];
  const danger = useAccountDanger(holding);
  return (
    <>
      <IdentityCard />
      <SettingsStoreSection deleting={danger.deleting} />
      <SettingsFeedbackSection />
      <BlockedCreators />
      {signedIn && <DangerSection danger={danger} holding={holding} />}
    </>
  );
}

/**
 * It stands outside the signed-in check, so guests have the row too. Its open state is its own, so
 * opening the sheet does not render the whole section again.
 */
function BlockedCreators() {
  const { blockedListTitle, blockedListHint } = useTexts(MODERATION_TEXTS);
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <SettingsCard>
        <SettingsRow
          label={blockedListTitle}
          hint={blockedListHint}
          onPress={() => setIsOpen(true)}
        />
      </SettingsCard>
      <SettingsBlockedSheet visible={isOpen} onClose={() => setIsOpen(false)} />
    </>
  );
}

/*
 * Puts together the sheet for signing in and signing up around one form state. The fields write
 * into that form, and both the credential submit and the provider sign-in work on it, so while one
 * of them runs its busy flag holds the controls of the other. Either way in reports success
 * through the same onDone. The mode, isSignUp, decides the wording, the fields and whether test
 * accounts are offered.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { AUTH_TEXTS } from '@/kernel/i18n/english/auth';
import { useTexts } from '@/kernel/i18n/use-texts';
import { hapticLight } from '@/kernel/platform/haptics';
import { type DevAccount, devTestAccounts } from '@/kernel/sign-in/dev-settings';
import { signUpShown } from '@/kernel/sign-in/form/sign-up-shown';
import { useAuthForm } from '@/kernel/sign-in/form/use-auth-form';
import { useCredentialSubmit } from '@/kernel/sign-in/form/use-credential-submit';
import { useFaultFocus } from '@/kernel/sign-in/form/use-fault-focus';
import { offeredAuthChannels } from '@/kernel/sign-in/provider/auth-channels';
import { useChannelSignIn } from '@/kernel/sign-in/provider/use-channel-sign-in';
import { LiveRegion } from '@/kernel/ui/a11y/live-region';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { AppSpinner } from '@/kernel/ui/progress/app-spinner';
import { AppText } from '@/kernel/ui/text/app-text';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';
import { AuthFields } from './auth-fields';
import { AuthTermsRow } from './auth-terms-row';
import { AuthChannelRow, OrDivider } from './channel-row';
import { NoticeBanner } from './notice-banner';
import { TestAccountsRow } from './test-accounts-row';

interface KernelAuthSheetProps {
  /** A sign-in or sign-up has landed. */
  onDone: () => void;
}

/** The form in which people sign in and sign up. */
export function KernelAuthSheet({ onDone }: KernelAuthSheetProps) {
  const text = useTexts(AUTH_TEXTS);
  const palette = useColors();
  // The form comes first, because the hooks below it all work on this same object.
  const form = useAuthForm(text);
  const submit = useCredentialSubmit(form, text, onDone);
  const signInThrough = useChannelSignIn(form, text, onDone);
  useFaultFocus(form);
  // Tells the mode to readers outside the sheet. The cleanup runs before the effect is repeated
  // and on unmount, so a switch resets the value and then sets the new one, and a closed sheet
  // leaves no mode behind.
  useEffect(() => {
    signUpShown.set(form.isSignUp);
    return signUpShown.reset;
  }, [form.isSignUp]);

  // busy covers both ways in, and formPending tells them apart: the spinner reads submitting for
  // the form and oauthBusy for a provider.
  const { isSignUp, busy, formPending, submitNotice } = form;
  const channels = offeredAuthChannels();
  // The two labels point opposite ways: one names the action of the present mode, the other the
  // mode to switch to.
  const submitLabel = isSignUp ? text.submitSignUp : text.submitSignIn;
  const switchLabel = isSignUp ? text.switchToSignIn : text.switchToSignUp;

  // Serves the button and the return key of the password field alike. The haptic is given here,
  // and the button has its own feedback set to none.
  function submitForm() {
    hapticLight();
    submit();
  }

  // Goes through the same edit functions as typing does, so the form treats the values as typed.
  // Nothing is submitted.
  function fillIn({ username, password }: DevAccount) {
    form.editAccount(username);
    form.editPassword(password);
  }

  // The live region stays in place without a notice, since screen readers announce a change inside
  // a region that is already there. The divider needs a form at rest, no notice and at least one
  // channel, as it would otherwise part the form from nothing.
  return (
    <View style={styles.column}>
      <AppText size="caption" tone="muted" style={styles.lead}>
        {isSignUp ? text.subtitleSignUp : text.subtitleSignIn}
      </AppText>
      <AuthFields form={form} text={text} onSubmit={submitForm} />
      {!isSignUp && (
        <TestAccountsRow
          caption={text.testAccountQuickFill}
          accounts={devTestAccounts()}
          onPick={fillIn}
        />
      )}
      <AppButton
        label={busy ? text.submitting : submitLabel}
        busy={busy}
        disabled={busy}
        feedback="none"
        onPress={submitForm}
      />
      {/* One place for what goes on, what came of it, and else the divider: nothing moves when they take turns. */}
      <View style={styles.status}>
        {busy && <AppSpinner inline label={formPending ? text.submitting : text.oauthBusy} />}
        <LiveRegion>
          {submitNotice && <NoticeBanner notice={submitNotice} palette={palette} />}
        </LiveRegion>
        {!busy && !submitNotice && channels.length > 0 && <OrDivider label={text.orDivider} />}
      </View>
      <View style={styles.otherWays}>
        <AuthChannelRow
          channels={channels}
          disabled={busy}
          pending={form.channelPending}
          onPress={signInThrough}
          text={text}
        />
        <AuthTermsRow text={text} />
        <AppButton
          variant="ghost"
          label={switchLabel}
          reading={busy ? `${switchLabel}, ${text.holdSubmitting}` : switchLabel}
          disabled={busy}
          feedback="none"
          onPress={form.switchMode}
        />
      </View>
    </View>
  );
}

/**
 * The status row keeps a height of 26 even with nothing in it, which is the case at rest when no
 * channel is offered.
 */
const styles = StyleSheet.create({
  // The sides leave room for the ring around a focused input.
  column: {
    width: '100%',
    maxWidth: 480,
    alignSelf: 'center',
    gap: space.sm,
    paddingHorizontal: space.xs,
  },
  lead: { marginBottom: space.sm },
  status: { minHeight: 26, justifyContent: 'center' },
  otherWays: { gap: space.sm },
});

/*
 * Lays out the fields of the form and joins them to its state. Sign-up shows account, code and
 * password, sign-in leaves out the code, and the return key follows the same order until the
 * password field calls onSubmit. Values, refs and errors come from the form, while the cooldown
 * and the sending of the code come from useOtpSend. While the form is busy, the fields can't be
 * edited.
 */
import { StyleSheet, View } from 'react-native';
import { hapticLight } from '@/kernel/platform/haptics';
import { type AuthCopy, MIN_PASSWORD_LENGTH } from '@/kernel/sign-in/api/auth-rules';
import type { AuthForm } from '@/kernel/sign-in/form/use-auth-form';
import { useOtpSend } from '@/kernel/sign-in/form/use-otp-send';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';
import { AuthAccountField } from './account-field';
import { NoticeBanner } from './notice-banner';
import { AuthOtpField } from './otp-field';
import { AuthPasswordField } from './password-field';

interface AuthFieldsProps {
  form: AuthForm;
  text: AuthCopy;
  /**
   * Runs on the return key in the password field, which is the last one in both modes.
   */
  onSubmit: () => void;
}

/** What there is to fill in. The return key leads from field to field, and sends the form from the last. */
export function AuthFields({ form, text, onSubmit }: AuthFieldsProps) {
  const palette = useColors();
  // Called in sign-in too, since a hook may not depend on a condition; its result is shown in
  // sign-up alone.
  const code = useOtpSend(form, text);
  const { isSignUp, busy, otpNotice, passwordLongEnough } = form;
  // Worked out in both modes, but handed on in sign-up only: sign-in passes null as the hint, as
  // an existing password isn't measured against the rule there.
  const passwordRule = passwordLongEnough
    ? text.passwordRuleMet
    : text.passwordRule(MIN_PASSWORD_LENGTH);

  // The light haptic comes at the press, before the request has any outcome.
  function requestCode() {
    hapticLight();
    code.request();
  }

  return (
    <View style={styles.column}>
      <AuthAccountField form={form} text={text} />
      {isSignUp && (
        <AuthOtpField
          label={text.otpLabel}
          value={form.otp}
          placeholder={text.otpPlaceholder}
          fieldHint={text.otpFieldHint}
          editable={!busy}
          invalid={form.otpRejected}
          error={form.otpError}
          inputRef={form.otpRef}
          onFocus={() => form.noteFocus(form.otpRef)}
          onChangeText={form.editOtp}
          onSubmitEditing={form.focusPassword}
          cooldownUntil={code.cooldownUntil}
          sending={code.sending}
          onSend={requestCode}
          sendLabel={text.otpSend}
          resendLabel={text.otpResend}
          sendingLabel={text.otpSending}
          holdReason={text.holdSubmitting}
          notice={otpNotice && <NoticeBanner notice={otpNotice} palette={palette} />}
        />
      )}
      <View style={styles.lastField}>
        <AuthPasswordField
          label={text.passwordLabel}
          value={form.password}
          placeholder={text.passwordPlaceholder}
          error={form.passwordError}
          hint={isSignUp ? passwordRule : null}
          hintMet={passwordLongEnough}
          editable={!busy}
          inputRef={form.passwordRef}
          onFocus={() => form.noteFocus(form.passwordRef)}
          onChangeText={form.editPassword}
          onSubmitEditing={onSubmit}
          newPassword={isSignUp}
          showLabel={text.showPassword}
          hideLabel={text.hidePassword}
        />
      </View>
    </View>
  );
}

/**
 * The column sets the gap between the fields, so a field that is left out, such as the code in
 * sign-in, leaves no empty space behind.
 */
const styles = StyleSheet.create({
  column: { gap: space.md },
  // With room for a line under it, so that a message doesn't move the button on which the finger lies.
  lastField: { minHeight: 94 },
});

/*
 * Lays out the one-time code input beside the button that requests a code, with an error and a
 * notice from the caller. Typed text is reduced to digits before it goes up, and the value comes
 * back down as a prop, so nothing typed is stored here. The button follows the sending flag and
 * the countdown, and one editable flag holds both input and button.
 */
import type { ReactNode, Ref } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';
import { digitsOnly } from '@/kernel/sign-in/form/otp-code';
import { useCountdown } from '@/kernel/sign-in/form/use-countdown';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { AppField } from '@/kernel/ui/fields/app-field';
import { AppInput } from '@/kernel/ui/fields/app-input';
import { space } from '@/kernel/ui/theme/tokens';
import { sampleLook } from './sample-look';

interface AuthOtpFieldProps {
  label: string;
  value: string;
  placeholder: string;
  /** What a screen reader adds to the input. */
  fieldHint: string;
  editable: boolean;
  /** The code was refused. */
  invalid: boolean;
  /**
   * A non-empty text marks the input as invalid by itself, even while the invalid flag is false.
   */
  error: string | null;
  inputRef: Ref<TextInputInstance>;
  onFocus?: () => void;
  onChangeText: (digits: string) => void;
  onSubmitEditing: () => void;

  /** When this address may ask for another code; 0 for now. */
  cooldownUntil: number;
  sending: boolean;
  onSend: () => void;
  sendLabel: string;
  resendLabel: string;
  sendingLabel: string;
  /** Says why the button does not answer while the form is busy. */
  holdReason?: string;
  notice?: ReactNode;
}

/** The code from the e-mail, with the button that asks for one. */
export function AuthOtpField({
  label,
  fieldHint,
  invalid,
  error,
  cooldownUntil,
  sending,
  onSend,
  sendLabel,
  resendLabel,
  sendingLabel,
  holdReason,
  notice,
  ...input
}: AuthOtpFieldProps) {
  const countdown = useCountdown(cooldownUntil);
  const isHeld = !input.editable;
  // With 42 seconds left and "Resend" as the label, the button shows "Resend 42s". At 0 it goes
  // back to the send label, also when a code was sent before.
  const idleLabel = countdown > 0 ? `${resendLabel} ${countdown}s` : sendLabel;
  const buttonLabel = sending ? sendingLabel : idleLabel;
  // The reason is added only when the form holds the button. While sending, or during the
  // countdown alone, the visible label already tells why it does not answer.
  const reading = isHeld && !sending && holdReason ? `${buttonLabel}, ${holdReason}` : buttonLabel;

  return (
    <AppField label={label} error={error}>
      <View style={styles.row}>
        <View style={styles.input}>
          <AuthOtpInput {...input} label={label} hint={fieldHint} invalid={invalid || !!error} />
        </View>
        <View style={styles.button}>
          <AppButton
            variant="ghost"
            feedback="none"
            label={buttonLabel}
            reading={reading}
            busy={sending}
            disabled={isHeld || sending || countdown > 0}
            onPress={onSend}
          />
        </View>
      </View>
      {notice}
    </AppField>
  );
}

interface AuthOtpInputProps {
  label: string;
  hint: string;
  value: string;
  placeholder: string;
  editable: boolean;
  invalid: boolean;
  inputRef: Ref<TextInputInstance>;
  onFocus?: () => void;
  onChangeText: (digits: string) => void;
  onSubmitEditing: () => void;
}

/**
 * The caller receives "246810" for a pasted "246 810", and has to check the length itself. The two
 * looks exclude each other: the wide, bold digits apply only once something is typed, so their
 * letter spacing does not stretch the sample text.
 */
export function AuthOtpInput({ value, inputRef, onChangeText, ...input }: AuthOtpInputProps) {
  return (
    <AppInput
      {...input}
      ref={inputRef}
      value={value}
      // No maximum length: it would cut the end off a pasted "246 810" before the blank is dropped.
      onChangeText={(typed) => onChangeText(digitsOnly(typed))}
      keyboardType="number-pad"
      textContentType="oneTimeCode"
      submitKey="next"
      style={sampleLook(value) ?? styles.digits}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'stretch', gap: space.sm },
  input: { flex: 1, minWidth: 0 },
  button: { minWidth: 104, maxWidth: '50%', flexShrink: 0 },
  digits: { fontSize: 18, fontWeight: '600', letterSpacing: 4 },
});

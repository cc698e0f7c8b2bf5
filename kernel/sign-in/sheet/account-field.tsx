/*
 * Draws one account field for both modes, with isSignUp choosing its label, placeholder, autofill
 * type and the field that the return key leads to: the code in sign-up, the password in sign-in.
 * Text, focus and errors live in the form, and the field merely passes them on.
 */
import type { AuthCopy } from '@/kernel/sign-in/api/auth-rules';
import type { AuthForm } from '@/kernel/sign-in/form/use-auth-form';
import { AppField } from '@/kernel/ui/fields/app-field';
import { AppInput } from '@/kernel/ui/fields/app-input';
import { FieldHint } from './field-hint';
import { sampleLook } from './sample-look';

/** Whom to sign in: by name or address; a new account by its address alone. */
export function AuthAccountField({ form, text }: { form: AuthForm; text: AuthCopy }) {
  // accountError takes the place of the mailbox hint, which sign-in doesn't show at all.
  const { isSignUp, mailboxReady, accountRef, accountError } = form;
  return (
    <AppField label={isSignUp ? text.usernameLabel : text.usernameSignInLabel} error={accountError}>
      <AppInput
        ref={accountRef}
        value={form.account}
        placeholder={isSignUp ? text.usernamePlaceholder : text.usernameSignInPlaceholder}
        editable={!form.busy}
        keyboardType="email-address"
        textContentType={isSignUp ? 'emailAddress' : 'username'}
        submitKey="next"
        style={sampleLook(form.account)}
        onFocus={() => form.noteFocus(accountRef)}
        onChangeText={form.editAccount}
        onSubmitEditing={isSignUp ? form.focusOtp : form.focusPassword}
      />
      {isSignUp && !accountError ? (
        <FieldHint
          text={mailboxReady ? text.mailboxRuleMet : text.mailboxRule}
          met={mailboxReady}
        />
      ) : null}
    </AppField>
  );
}

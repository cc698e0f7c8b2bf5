/*
 * Draws labelled inputs in a column: a small sign-in pair that works, then fixed examples of an
 * error, Arabic text, several lines and a field that can't be edited. Submitting the e-mail moves
 * the focus to the password, and submitting the password turns on its length check.
 */
import { useRef, useState } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';
import { AppField } from '@/kernel/ui/fields/app-field';
import { AppInput } from '@/kernel/ui/fields/app-input';
import { space } from '@/kernel/ui/theme/tokens';

export function FieldsGallery() {
  const [name, setName] = useState('');
  const [password, setPassword] = useState('');
  // Set by the first submit of the password and never reset, so no error shows while the user
  // first types. From then on the error follows the text: "abc" shows it, an eighth character
  // clears it, and going back to seven brings it up again.
  const [tried, setTried] = useState(false);
  // Lets the first input's submit focus the second one. It is null until that input has mounted,
  // hence the optional call.
  const second = useRef<TextInputInstance>(null);

  return (
    <View style={styles.column}>
      <AppField label="E-mail" hint="Enter moves on to the next field">
        <AppInput
          value={name}
          onChangeText={setName}
          placeholder="you@example.com"
          keyboardType="email-address"
          textContentType="emailAddress"
          submitKey="next"
          onSubmitEditing={() => second.current?.focus()}
        />
      </AppField>
      <AppField
        label="Password"
        hint="At least 8 characters"
        error={tried && password.length < 8 ? 'That is too short' : ''}
      >
        <AppInput
          ref={second}
          value={password}
          onChangeText={setPassword}
          secureTextEntry
          textContentType="password"
          submitKey="go"
          onSubmitEditing={() => setTried(true)}
        />
      </AppField>
      <AppField label="Benutzername" error="Dieser Benutzername ist leider schon vergeben">
        <AppInput value="Benachrichtigungsverwaltung" />
      </AppField>
      <AppField label="الاسم" hint="كما سيظهر للآخرين">
        <AppInput placeholder="اكتب اسمك" />
      </AppField>
      <AppField label="About you">
        <AppInput multiline numberOfLines={4} placeholder="Several lines" />
      </AppField>
      <AppField label="Not yours to change">
        <AppInput value="Fixed" editable={false} />
      </AppField>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: space.lg },
});

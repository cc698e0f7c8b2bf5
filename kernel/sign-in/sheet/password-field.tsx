import { type Ref, useState } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppField } from '@/kernel/ui/fields/app-field';
import { AppInput } from '@/kernel/ui/fields/app-input';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';
import { FieldHint } from './field-hint';
import { sampleLook } from './sample-look';

interface AuthPasswordFieldProps {
  label: string;
  value: string;
  placeholder: string;
  error: string | null;
  hint: string | null;
  hintMet: boolean;
  editable: boolean;
  inputRef: Ref<TextInputInstance>;
  onFocus?: () => void;
  onChangeText: (text: string) => void;
  onSubmitEditing: () => void;
  /** A password manager offers a new one instead of a saved one. */
  newPassword: boolean;
  showLabel: string;
  hideLabel: string;
}

export function AuthPasswordField({
  label,
  error,
  hint,
  hintMet,
  inputRef,
  newPassword,
  showLabel,
  hideLabel,
  ...input
}: AuthPasswordFieldProps) {
  const [revealed, setRevealed] = useState(false);
  const { textMuted } = useColors();
  return (
    <AppField label={label} error={error}>
      <View>
        <AppInput
          {...input}
          ref={inputRef}
          submitKey="go"
          secureTextEntry={!revealed}
          textContentType={newPassword ? 'newPassword' : 'password'}
          style={[styles.input, sampleLook(input.value)]}
        />
        <Touchable
          label={revealed ? hideLabel : showLabel}
          feedback="none"
          onPress={() => setRevealed(!revealed)}
          repeats
          style={styles.reveal}
          pressedStyle={styles.pressed}
        >
          <AppIcon name={revealed ? 'eyeSlash' : 'eye'} weight="line" size={18} color={textMuted} />
        </Touchable>
      </View>
      {hint && !error ? <FieldHint text={hint} met={hintMet} /> : null}
    </AppField>
  );
}

const REVEAL_SIZE = 32;
const INPUT_HEIGHT = 48;

// Left and right, which a phone swaps by itself: in a browser an empty input with an Arabic sample has
// its end on another side than the view around it.
const styles = StyleSheet.create({
  // Android would draw a masked text in another face than a shown one.
  input: { paddingRight: REVEAL_SIZE + space.lg, fontFamily: 'System' },
  reveal: {
    position: 'absolute',
    right: space.sm,
    top: (INPUT_HEIGHT - REVEAL_SIZE) / 2,
    width: REVEAL_SIZE,
    height: REVEAL_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.6 },
});

/*
 * Wraps the platform's text input with the app's colours, keyboard handling and accessibility.
 * Name, fault and description come from the field around it through the context, unless the
 * input's own props say otherwise; outside a field it works with its props alone. Focus is
 * reported together with the stage depth, which lets a delayed focus notice that another input was
 * quicker. What phones and browsers do differently sits in helpers whose results are spread into
 * the props.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import {
  type ReturnKeyTypeOptions,
  type StyleProp,
  StyleSheet,
  type TextContentType,
  TextInput,
  type TextInputInstance,
  type TextInputProps,
  type TextStyle,
} from 'react-native';
import {
  dismissKeyboard,
  dismissKeyboardOnBlur,
  notifyInputFocus,
} from '@/kernel/keyboard/keyboard';
import { useStageDepth } from '@/kernel/stage/stage-depth';
import { a11yInput } from '@/kernel/ui/a11y/a11y-props';
import { ariaWebOnly } from '@/kernel/ui/a11y/aria-web-only';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import type { ColorSet } from '@/kernel/ui/theme/color-sets';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { useFieldA11y } from './field-context';
import { inputEdge } from './input-edge';
import { placeholderDirection } from './placeholder-direction';
import { submitLines } from './submit-lines';
import { useDelayedFocus } from './use-delayed-focus';

interface AppInputProps
  extends Pick<TextInputProps, 'keyboardType' | 'maxLength' | 'multiline' | 'numberOfLines'> {
  value?: string;
  onChangeText?: (text: string) => void;
  placeholder?: string;
  editable?: boolean;
  autoFocus?: boolean;
  /** The word on the return key, where pressing it does something. */
  submitKey?: ReturnKeyTypeOptions;
  /** With it, the return key begins no new line, also in a field of several. */
  onSubmitEditing?: () => void;
  onFocus?: () => void;
  onBlur?: () => void;
  secureTextEntry?: boolean;
  /** What a password manager may fill in. */
  textContentType?: TextContentType;
  /** Replaces the label of the field around it. */
  label?: string;
  /** What a screen reader adds to the label. */
  hint?: string;
  /**
   * Wins over the field whenever it is given: false keeps this input unmarked inside a field with
   * an error.
   */
  invalid?: boolean;
  style?: StyleProp<TextStyle>;
  ref?: Ref<TextInputInstance>;
}

const FOCUS_DELAY_MS = 250;

/** Android and browsers know the kinds of content by other names. */
const AUTOFILL: Partial<Record<TextContentType, TextInputProps['autoComplete']>> = {
  emailAddress: 'email',
  username: 'username',
  password: 'current-password',
  newPassword: 'new-password',
  oneTimeCode: 'one-time-code',
};

export function AppInput({
  value,
  onChangeText,
  placeholder = '',
  editable = true,
  autoFocus = false,
  submitKey = 'done',
  onSubmitEditing,
  onFocus,
  onBlur,
  secureTextEntry,
  textContentType,
  keyboardType = 'default',
  maxLength,
  multiline = false,
  numberOfLines,
  label,
  hint,
  invalid,
  style,
  ref,
}: AppInputProps) {
  const colors = useColors();
  const isDark = useIsDark();
  const field = useFieldA11y();
  const depth = useStageDepth();
  const input = useRef<TextInputInstance>(null);
  // The component needs the instance itself for the delayed focus, so it keeps its own ref and
  // hands the same instance on to the caller's.
  useImperativeHandle(ref, () => input.current as TextInputInstance);
  useDelayedFocus(autoFocus, FOCUS_DELAY_MS, () => input.current?.focus());

  // With ?? and not ||, so that an explicit false is not passed over in favour of the field.
  const wrong = invalid ?? field?.invalid ?? false;

  // The keyboard goes first: the handler may focus the next input, and dismissing afterwards would
  // take that focus away again.
  function submit() {
    dismissKeyboard();
    onSubmitEditing?.();
  }

  // An empty label differs from a missing one: it leaves the input without a name, where undefined
  // takes the field's label and its id. The spread of submitLines has to follow onSubmitEditing,
  // because on a phone it sets that prop too. In the style the fault's edge comes after the paint,
  // whose border colour it replaces, and the caller's style comes last and wins.
  return (
    <TextInput
      ref={input}
      {...a11yInput(
        label === undefined
          ? { label: field?.label || undefined, labelledBy: field?.label && field.labelId }
          : { label: label || undefined },
      )}
      accessibilityHint={hint}
      {...ariaWebOnly({
        'aria-invalid': wrong,
        'aria-describedby': field?.describedBy,
        'aria-disabled': !editable,
      })}
      {...placeholderDirection(value, placeholder)}
      value={value}
      onChangeText={onChangeText}
      placeholder={placeholder}
      placeholderTextColor={colors.textMuted}
      selectionColor={colors.accent}
      editable={editable}
      autoCorrect={false}
      autoCapitalize="none"
      secureTextEntry={secureTextEntry}
      textContentType={textContentType}
      autoComplete={textContentType && AUTOFILL[textContentType]}
      keyboardType={keyboardType}
      maxLength={maxLength}
      multiline={multiline}
      numberOfLines={numberOfLines}
      returnKeyType={onSubmitEditing ? submitKey : 'done'}
      onSubmitEditing={onSubmitEditing && submit}
      {...(multiline && onSubmitEditing && submitLines(submit))}
      // A browser would blur it after the submit, which may have put the focus right back.
      blurOnSubmit={onSubmitEditing && !multiline ? false : undefined}
      onFocus={() => {
        // Told before the caller's handler runs, so a delayed focus still waiting at this depth
        // gives way whatever that handler does.
        notifyInputFocus(depth);
        onFocus?.();
      }}
      onBlur={() => dismissKeyboardOnBlur(onBlur)}
      style={[
        styles.input,
        multiline ? styles.lines : styles.line,
        inputPaint(colors, isDark),
        wrong && { borderColor: colors.danger },
        !editable && styles.off,
        style,
      ]}
    />
  );
}

/**
 * Both modes set text, ground and edge, so the fault's colour has an edge to replace in either.
 * Only light mode adds a shadow.
 */
function inputPaint(colors: ColorSet, isDark: boolean): TextStyle {
  if (isDark) {
    return {
      color: colors.text,
      backgroundColor: colorAlpha(colors.surfaceMuted, 0.8),
      borderColor: colors.border,
    };
  }
  return {
    color: colors.text,
    backgroundColor: colors.surface,
    borderColor: inputEdge(colors),
    boxShadow: '0px 1px 4px rgba(15,23,42,0.03)',
    elevation: 1,
  };
}

/**
 * A single line has a fixed height and no vertical padding, which leaves the centring to the
 * platform. Several lines start at 80, may grow and begin at the top. Below a font size of 16,
 * Safari on an iPhone zooms the page when an input takes the focus.
 */
const styles = StyleSheet.create({
  input: {
    paddingHorizontal: space.lg,
    borderWidth: 1,
    borderRadius: radius.md,
    fontSize: 16,
  },
  line: { height: 48, minHeight: 48, paddingVertical: 0, textAlignVertical: 'center' },
  lines: { minHeight: 80, paddingVertical: 12, textAlignVertical: 'top' },
  off: { opacity: 0.4 },
});

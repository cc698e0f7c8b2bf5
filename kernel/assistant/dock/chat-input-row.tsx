/*
 * Lays out a growing text field beside the button that sends its text, and puts a stop button
 * there when `useSendOrStop` returns a stop function. The parent owns the text: typing and
 * clearing go out through `onChangeText` and come back as `value`. The send button and the
 * keyboard's submit key share one guarded function, which ends in the hook's `send`.
 */
import { useEffect, useRef } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextInputInstance,
  View,
  type ViewStyle,
} from 'react-native';
import { useSendOrStop } from '@/kernel/assistant/kit/views/use-send-or-stop';
import { dismissKeyboard } from '@/kernel/keyboard/keyboard';
import { hapticPress } from '@/kernel/platform/haptics';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { InputClearButton } from '@/kernel/ui/controls/input-clear-button';
import { AppInput } from '@/kernel/ui/fields/app-input';
import { useFieldHeight } from '@/kernel/ui/fields/use-field-height';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { AppSolidOrb } from './solid-orb';

interface AppChatInputRowProps {
  value: string;
  onChangeText: (text: string) => void;
  onSend: () => void;
  /** With it, a stop button stands in place of the send button while a reply runs. */
  onStop?: () => void;
  busy?: boolean;
  disabled?: boolean;
  placeholder: string;
  /** What a screen reader says for the field. */
  inputA11y?: string;
  sendLabel: string;
  /**
   * Falls back to `sendLabel`, so pass it along with `onStop`, or the stop button reads like the
   * send button.
   */
  stopLabel?: string;
  sendIcon?: AppIconName;
  sendSize?: number;
  /** Each new number puts the focus into the field. */
  focusNonce?: number;
  style?: StyleProp<ViewStyle>;
}

/** Wait this long before focusing the field, because the sheet around it may still be moving. */
const FOCUS_DELAY_MS = 140;

/** A field that grows with its text, and what sends it. */
export function AppChatInputRow({
  value,
  onChangeText,
  onSend,
  onStop,
  busy = false,
  disabled = false,
  placeholder,
  inputA11y = placeholder,
  sendLabel,
  stopLabel = sendLabel,
  sendIcon = 'plane',
  sendSize = 38,
  focusNonce,
  style,
}: AppChatInputRowProps) {
  const input = useRef<TextInputInstance>(null);
  // The height stays between 38 and 88. `busy` goes in as well because the button beside the field
  // changes with it, and so does the width left for the text.
  const height = useFieldHeight({ input, text: value, beside: busy, min: 38, max: 88 });
  // Whether `stop` is defined decides three things below: which button is drawn, what the submit
  // key does, and whether the clear button may show.
  const { send: sendNow, stop } = useSendOrStop({ busy, onSend, onStop });

  useEffect(() => {
    // Undefined and 0 both leave the focus alone, so a counter has to start its requests at 1.
    // Repeating the same number does nothing, because the effect doesn't run again.
    if (!focusNonce) return;
    // The cleanup drops a timer that is still waiting: nonces 1 and 2 within 140 ms focus the
    // field once, counted from the second.
    const timer = setTimeout(() => input.current?.focus(), FOCUS_DELAY_MS);
    return () => clearTimeout(timer);
  }, [focusNonce]);

  function send() {
    // Disabling the button doesn't cover the submit key, so the conditions are checked again here.
    // A value of spaces alone is not sent, although the clear button still shows for it.
    if (disabled || busy || value.trim() === '') return;
    hapticPress();
    dismissKeyboard();
    sendNow();
  }

  return (
    <View style={[styles.row, style]}>
      <AppInput
        ref={input}
        label={inputA11y}
        placeholder={placeholder}
        value={value}
        onChangeText={onChangeText}
        multiline
        submitKey="send"
        onSubmitEditing={stop ?? send}
        style={[styles.field, height]}
      />
      {value !== '' && !stop && (
        <InputClearButton
          size="icon"
          onClear={() => {
            onChangeText('');
            dismissKeyboard();
          }}
        />
      )}
      {stop ? (
        <StopButton label={stopLabel} onPress={stop} />
      ) : (
        <AppSolidOrb
          accessibilityLabel={sendLabel}
          icon={sendIcon}
          iconSize={16}
          size={sendSize}
          disabled={disabled || busy}
          onPress={send}
        />
      )}
    </View>
  );
}

function StopButton({ label, onPress }: { label: string; onPress: () => void }) {
  const { accent, surfaceMuted } = useColors();
  return (
    <Touchable
      label={label}
      feedback="none"
      repeats
      onPress={onPress}
      style={[
        styles.stop,
        { borderColor: colorAlpha(accent, 0.45), backgroundColor: colorAlpha(surfaceMuted, 0.8) },
      ]}
    >
      <AppText size="caption" tone="accent" style={styles.bold}>
        {label}
      </AppText>
    </Touchable>
  );
}

/**
 * A `minHeight` of 38 for the stop button equals the field's least height and the default
 * `sendSize`, so with that size a one-line row keeps its height when the buttons swap.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  field: {
    flex: 1,
    minWidth: 0,
    paddingHorizontal: space.md,
    paddingVertical: 8,
    fontSize: 15,
  },
  stop: {
    flexShrink: 0,
    minHeight: 38,
    justifyContent: 'center',
    paddingHorizontal: space.md,
    borderWidth: 1,
    borderRadius: radius.pill,
  },
  bold: { fontWeight: '700' },
});

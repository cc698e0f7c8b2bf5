/*
 * Draws a search row with an icon, a text input, a clear button and, on request, a microphone
 * button. The text lives with the caller: typing and clearing both go out through `onChangeText`,
 * and the row keeps only whether it has the focus, for its colours. A touch on the bare parts of
 * the row focuses the input through its ref. Submitting, focusing and leaving each tell the
 * keyboard module as well as the caller.
 */
import { useRef, useState } from 'react';
import { StyleSheet, TextInput, type TextInputInstance, View, type ViewStyle } from 'react-native';
import { useTexts } from '@/kernel/i18n/use-texts';
import {
  dismissKeyboard,
  dismissKeyboardOnBlur,
  notifyInputFocus,
} from '@/kernel/keyboard/keyboard';
import { useStageDepth } from '@/kernel/stage/stage-depth';
import { a11yInput } from '@/kernel/ui/a11y/a11y-props';
import { ariaWebOnly } from '@/kernel/ui/a11y/aria-web-only';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { inputEdge } from '@/kernel/ui/fields/input-edge';
import { placeholderDirection } from '@/kernel/ui/fields/placeholder-direction';
import { useDelayedFocus } from '@/kernel/ui/fields/use-delayed-focus';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import type { ColorSet } from '@/kernel/ui/theme/color-sets';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius } from '@/kernel/ui/theme/tokens';
import { searchRow } from './search-web-props';

interface AppSearchFieldProps {
  value: string;
  onChangeText: (text: string) => void;
  placeholder?: string;
  /** What a screen reader says, in place of the placeholder. */
  label?: string;
  /**
   * Takes the focus after `FOCUS_DELAY_MS`, not at once.
   */
  autoFocus?: boolean;
  onFocus?: () => void;
  onBlur?: () => void;
  /**
   * Also changes the return key from "done" to "search".
   */
  onSubmitEditing?: () => void;
  /** The clear button has emptied the text. */
  onClear?: () => void;
  /** Together with `onVoice` it brings the microphone button. */
  voiceLabel?: string;
  /**
   * Without `voiceLabel` no button appears, since it would have no name to be read by.
   */
  onVoice?: () => void;
}

const FOCUS_DELAY_MS = 260;

export function AppSearchField({
  value,
  onChangeText,
  placeholder = '',
  label,
  autoFocus = false,
  onFocus,
  onBlur,
  onSubmitEditing,
  onClear,
  voiceLabel,
  onVoice,
}: AppSearchFieldProps) {
  const colors = useColors();
  const isDark = useIsDark();
  const { common } = useTexts();
  // Follows the input's own focus events and serves `rowPaint` only.
  const [focused, setFocused] = useState(false);
  const input = useRef<TextInputInstance>(null);
  const depth = useStageDepth();
  // One name for the row and the input. An empty placeholder becomes undefined, so that neither is
  // given an empty name.
  const name = label ?? (placeholder || undefined);
  // Shared by the delayed focus and the touch on the row. Does nothing while the input is not
  // mounted.
  const focus = () => input.current?.focus();
  useDelayedFocus(autoFocus, FOCUS_DELAY_MS, focus);

  // The caller is asked to empty its text before `onClear` runs. The button then vanishes by
  // itself, as it is shown only while `value` is not empty.
  function clear() {
    onChangeText('');
    onClear?.();
  }

  return (
    <View
      // Its buttons and the input take their touches first.
      onStartShouldSetResponder={() => true}
      onResponderRelease={focus}
      {...searchRow(name)}
      style={[styles.row, rowPaint(colors, isDark, focused)]}
    >
      <AppIcon name="search" size={17} color={colors.accent} />
      <TextInput
        ref={input}
        {...a11yInput({ label: name })}
        {...ariaWebOnly({ role: 'searchbox' })}
        {...placeholderDirection(value, placeholder)}
        value={value}
        onChangeText={onChangeText}
        placeholder={placeholder}
        placeholderTextColor={colors.textMuted}
        selectionColor={colors.accent}
        autoCorrect={false}
        autoCapitalize="none"
        returnKeyType={onSubmitEditing ? 'search' : 'done'}
        onSubmitEditing={() => {
          // The keyboard is told to close even where the caller passes no `onSubmitEditing`, and
          // before the caller acts.
          dismissKeyboard();
          onSubmitEditing?.();
        }}
        onFocus={() => {
          // Reports the focus with the depth of the stage this field stands on, before the row is
          // repainted and the caller hears of it.
          notifyInputFocus(depth);
          setFocused(true);
          onFocus?.();
        }}
        onBlur={() => {
          // The row drops its focus colours in any case. The caller's `onBlur` is handed to the
          // keyboard helper instead of being called here.
          setFocused(false);
          dismissKeyboardOnBlur(onBlur);
        }}
        style={[styles.input, { color: colors.text }, RING_ON_ROW]}
      />
      {value !== '' && (
        <Touchable
          label={common.clearField}
          onPress={clear}
          style={[styles.clear, { backgroundColor: colorAlpha(colors.text, 0.08) }]}
          pressedStyle={styles.pressed}
        >
          <AppIcon name="close" weight="line" size={11} color={colors.textMuted} />
        </Touchable>
      )}
      {voiceLabel && onVoice && (
        <Touchable
          label={voiceLabel}
          feedback="none"
          onPress={onVoice}
          style={[styles.voice, { backgroundColor: colorAlpha(colors.accent, 0.15) }]}
          pressedStyle={styles.pressed}
        >
          <AppIcon name="mic" size={14} color={colors.accent} />
        </Touchable>
      )}
    </View>
  );
}

/**
 * Focus is tested before the theme, so a focused row has the same accent edge and shadow in light
 * and dark; only the background still differs.
 */
function rowPaint(colors: ColorSet, isDark: boolean, focused: boolean): ViewStyle {
  const backgroundColor = isDark ? colorAlpha(colors.surfaceMuted, 0.9) : colors.surface;
  if (focused) {
    return {
      backgroundColor,
      borderColor: colorAlpha(colors.accent, 0.55),
      boxShadow: `0px 2px 8px ${colorAlpha(colors.accent, 0.35)}`,
      elevation: 4,
    };
  }
  // A dark row at rest gets an edge but neither shadow nor elevation.
  if (isDark) return { backgroundColor, borderColor: colorAlpha(colors.text, 0.12) };
  return {
    backgroundColor,
    borderColor: inputEdge(colors),
    boxShadow: '0px 2px 6px rgba(15,23,42,0.04)',
    elevation: 2,
  };
}

/** The whole row shows the focus. Not in the sheet below, where a browser's own ring would win. */
const RING_ON_ROW = { outlineWidth: 0 };

/**
 * The row's height of 50 less two borders of 1.5 leaves 47, just enough for the input's 46. Change
 * these numbers together.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 50,
    gap: 10,
    paddingHorizontal: 14,
    borderWidth: 1.5,
    borderRadius: 14,
  },
  input: {
    flex: 1,
    minWidth: 0,
    height: 46,
    paddingVertical: 0,
    fontSize: 16,
    fontWeight: '500',
  },
  clear: {
    width: 22,
    height: 22,
    borderRadius: radius.pill,
    alignItems: 'center',
    justifyContent: 'center',
  },
  voice: {
    width: 30,
    height: 30,
    borderRadius: radius.pill,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.7, transform: [{ scale: 0.94 }] },
});

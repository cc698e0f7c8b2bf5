/*
 * Draws the composer's text field with optional actions and one button at its end, which either
 * sends or stops. The draft lives with the caller, so typing goes out through the change handler
 * and comes back as the field's value. Whether the shared hook returns a stop handler decides both
 * which button is drawn and what the submit key does. The field can also be focused from outside
 * by a changing number.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { type TextInputInstance, View } from 'react-native';
import { useAssistantCopy } from '@/kernel/assistant/kit/providers/copy';
import { useAssistantTheme } from '@/kernel/assistant/kit/providers/theme';
import { assistantStyles } from '@/kernel/assistant/kit/providers/theme-styles';
import { KitIcon } from '@/kernel/assistant/kit/ui/icon';
import { KitText } from '@/kernel/assistant/kit/ui/text';
import { useSendOrStop } from '@/kernel/assistant/kit/views/use-send-or-stop';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppInput } from '@/kernel/ui/fields/app-input';
import { useFieldHeight } from '@/kernel/ui/fields/use-field-height';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';

interface AssistantDockInputProps {
  draft: string;
  /** A reply is on its way. */
  busy: boolean;
  placeholder: string;
  /** Each new one gives the field the focus. */
  focusNonce?: number;
  /** Between the field and its button. */
  actions?: ReactNode;
  onChangeDraft: (text: string) => void;
  onSend: () => void;
  onStop?: () => void;
}

/** What surrounds the field may still move in. */
const FOCUS_DELAY_MS = 140;

export function KitDockInput({
  draft,
  busy,
  placeholder,
  focusNonce,
  actions,
  onChangeDraft,
  onSend,
  onStop,
}: AssistantDockInputProps) {
  const { assistant } = useAssistantCopy();
  const theme = useAssistantTheme();
  const styles = stylesOf(theme);
  const input = useRef<TextInputInstance>(null);
  // The height is kept between 40 and 80. Busy matters as well as the text: the send button is 38
  // wide but the stop button as wide as its word, so the swap changes the room left for a line.
  const height = useFieldHeight({ input, text: draft, beside: busy, min: 40, max: 80 });
  const { send, stop } = useSendOrStop({ busy, onSend, onStop });
  // A draft of blanks alone counts as empty: three spaces trim to nothing, and the send button
  // stays disabled.
  const canSend = !busy && draft.trim() !== '';

  useEffect(() => {
    // Undefined and 0 ask for no focus, so a counter has to start at 1. Going from 1 to 2 focuses
    // again; passing 2 twice does not.
    if (!focusNonce) return;
    const timer = setTimeout(() => input.current?.focus(), FOCUS_DELAY_MS);
    // A newer number or an unmount cancels the waiting focus, so two changes within 140 ms give
    // one focus.
    return () => clearTimeout(timer);
  }, [focusNonce]);

  return (
    <View style={styles.row}>
      <AppInput
        ref={input}
        label={assistant.composerA11y}
        placeholder={placeholder}
        value={draft}
        onChangeText={onChangeDraft}
        multiline
        submitKey="send"
        onSubmitEditing={stop ?? send}
        style={[styles.field, height]}
      />
      {actions}
      {stop ? (
        <Touchable
          label={assistant.stop}
          feedback="none"
          repeats
          onPress={stop}
          style={styles.stop}
        >
          <KitText size="caption" tone="accent" style={styles.bold}>
            {assistant.stop}
          </KitText>
        </Touchable>
      ) : (
        <Touchable
          label={assistant.send}
          disabled={!canSend}
          feedback="none"
          onPress={send}
          style={[styles.send, !canSend && styles.unsendable]}
        >
          <KitIcon name="plane" size={16} color={theme.colors.text} />
        </Touchable>
      )}
    </View>
  );
}

/**
 * The row aligns its items to the bottom, so the button stays there as the field grows.
 */
const stylesOf = assistantStyles(({ colors, radius, space }, { fill }) => ({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: space.sm },
  field: {
    flex: 1,
    minWidth: 0,
    paddingHorizontal: space.md,
    paddingVertical: 8,
    borderColor: colors.border,
    color: colors.text,
    backgroundColor: colorAlpha(colors.surfaceMuted, 0.8),
  },
  stop: {
    flexShrink: 0,
    minHeight: 38,
    justifyContent: 'center',
    paddingHorizontal: space.md,
    borderWidth: 1,
    borderColor: colorAlpha(colors.accent, 0.45),
    borderRadius: radius.pill,
    backgroundColor: colorAlpha(colors.surfaceMuted, 0.8),
  },
  send: {
    flexShrink: 0,
    width: 38,
    height: 38,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 19,
    backgroundColor: fill,
  },
  unsendable: { backgroundColor: colorAlpha(fill, 0.4) },
  bold: { fontWeight: '700' },
}));

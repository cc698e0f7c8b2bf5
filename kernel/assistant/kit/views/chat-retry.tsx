/*
 * Draws a banner with an error note, a retry button and, if the host gives one, a second button
 * for a step to take first. Both presses run through `feel`, which gives the haptic signal before
 * the action. The banner keeps no state: whether a retry is running and what went wrong are told
 * by the host through `busy` and `error`.
 */
import { View } from 'react-native';
import { useAssistantCopy } from '@/kernel/assistant/kit/providers/copy';
import { useAssistantTheme } from '@/kernel/assistant/kit/providers/theme';
import { assistantStyles } from '@/kernel/assistant/kit/providers/theme-styles';
import { KitIcon } from '@/kernel/assistant/kit/ui/icon';
import { KitText } from '@/kernel/assistant/kit/ui/text';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';

interface AssistantChatRetryProps {
  /**
   * Called once for each press that gets through. The host has to set `busy` while it works, as
   * the banner does not notice that a retry has begun.
   */
  onRetry: () => void;
  /** A reply is on its way. */
  busy?: boolean;
  /** What went wrong, where that is known. */
  error?: string;
  /** Something that the user has to do before asking again, such as signing in. */
  action?: { label: string; onPress: () => void };
  /**
   * Called before either button's action, so the touch is felt even if the action takes long or
   * throws.
   */
  onHaptic?: () => void;
}

/** Stands under a conversation whose last reply failed, and asks for it once more. */
export function AssistantChatRetry({
  onRetry,
  busy = false,
  error = '',
  action,
  onHaptic,
}: AssistantChatRetryProps) {
  const { common } = useAssistantCopy();
  const theme = useAssistantTheme();
  const styles = stylesOf(theme);
  // Wraps an action and returns the press handler; nothing runs during render. `feel(onRetry)`
  // gives a function that calls `onHaptic`, if there is one, and then `onRetry`.
  const feel = (act: () => void) => () => {
    onHaptic?.();
    act();
  };
  // An error of nothing but spaces is trimmed to an empty string and gives way to the general
  // title, so the note is not left blank by it. `busy` affects the retry button alone, whose
  // visible text changes to the loading words; the other button stays as it is.
  return (
    <View style={styles.banner}>
      <KitIcon name="refresh" size={12} color={theme.colors.accent} />
      <KitText size="caption" tone="muted" style={styles.note}>
        {error.trim() || common.errorTitle}
      </KitText>
      <View style={styles.actions}>
        {action && (
          <Touchable
            label={action.label}
            worded
            feedback="none"
            onPress={feel(action.onPress)}
            style={styles.action}
          >
            <KitText size="caption" tone="accent" style={styles.label}>
              {action.label}
            </KitText>
          </Touchable>
        )}
        <Touchable
          label={common.retry}
          worded
          busy={busy}
          feedback="none"
          onPress={feel(onRetry)}
          style={styles.action}
        >
          <KitText size="caption" tone="accent" style={styles.label}>
            {busy ? common.loading : common.retry}
          </KitText>
        </Touchable>
      </View>
    </View>
  );
}

/**
 * The automatic start margin pushes the buttons to the far end, also when they have wrapped to a
 * line of their own.
 */
const stylesOf = assistantStyles(({ colors, radius, space }) => ({
  banner: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: space.sm,
    paddingHorizontal: space.md,
    paddingVertical: space.sm,
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: radius.sm,
    backgroundColor: colorAlpha(colors.surfaceMuted, 0.8),
  },
  // If the labels of both buttons are long, the buttons wrap to the next line.
  note: { flexGrow: 1, flexShrink: 1, flexBasis: 150 },
  actions: { flexDirection: 'row', gap: space.sm, marginStart: 'auto' },
  action: {
    paddingHorizontal: space.md,
    paddingVertical: 6,
    borderWidth: 1,
    borderColor: colorAlpha(colors.accent, 0.4),
    borderRadius: radius.pill,
    backgroundColor: colorAlpha(colors.accent, 0.16),
  },
  label: { fontWeight: '700' },
}));

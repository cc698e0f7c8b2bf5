/*
 * Shows a title, a line of preview and a length, with a button to play or pause. It produces no
 * sound: a press is passed on through `onPlay`, and the host does the rest. The state shown comes
 * from the `playing` prop if it is given and from the card's own last press if not. Words that are
 * left out come from the assistant's copy.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useAssistantCopy } from '@/kernel/assistant/kit/providers/copy';
import { useAssistantTheme } from '@/kernel/assistant/kit/providers/theme';
import { assistantStyles } from '@/kernel/assistant/kit/providers/theme-styles';
import { KitIcon } from '@/kernel/assistant/kit/ui/icon';
import { KitText } from '@/kernel/assistant/kit/ui/text';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';

interface AssistantAudioCardProps {
  title?: string;
  preview?: string;
  /**
   * Text ready to show, not a number; it is neither parsed nor counted down.
   */
  duration?: string;
  /** For a host that knows when the sound has ended; else the card goes by its own button. */
  playing?: boolean;
  onHaptic?: () => void;
  /** Plays or stops the sound: the card has none. Without it there is no button. */
  onPlay?: (playing: boolean) => void;
}

/** A briefing to listen to. */
export function AssistantAudioCard({
  title,
  preview,
  duration,
  playing,
  onHaptic,
  onPlay,
}: AssistantAudioCardProps) {
  const { assistant } = useAssistantCopy();
  const theme = useAssistantTheme();
  const styles = stylesOf(theme);
  const [isPressed, setIsPressed] = useState(false);
  // With `??` a `playing` of false still counts as the host's word; only leaving it out hands
  // control to `isPressed`.
  const isPlaying = playing ?? isPressed;

  // Asks for the opposite of what is shown now. With no `playing` and nothing pressed yet, it
  // stores true and calls `onPlay(true)`. With `playing` true it calls `onPlay(false)`, and the
  // pause icon stays until the host changes the prop.
  function toggle() {
    onHaptic?.();
    setIsPressed(!isPlaying);
    onPlay?.(!isPlaying);
  }

  // Only a missing value falls back to the copy; an empty string from the host is kept.
  const length = duration ?? assistant.audioDuration;
  const line = preview ?? assistant.audioPreview;
  return (
    <View style={styles.card}>
      {onPlay && (
        <Touchable
          label={isPlaying ? assistant.audioPause : assistant.audioPlay}
          feedback="none"
          onPress={toggle}
          repeats
          style={styles.button}
          pressedStyle={styles.pressed}
        >
          <KitIcon name={isPlaying ? 'pause' : 'play'} size={12} color={theme.colors.bg} />
        </Touchable>
      )}
      <View style={styles.words}>
        <KitText size="caption" tone="accent" style={styles.title}>
          {title ?? assistant.audioTitle}
        </KitText>
        <KitText size="caption" tone="muted">
          {length === '' ? line : `${line} · ${length}`}
        </KitText>
      </View>
    </View>
  );
}

/**
 * `minWidth: 0` lets the words shrink and wrap beside the button, whose width is fixed.
 */
const stylesOf = assistantStyles(({ colors, radius, space }) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    padding: space.sm,
    borderWidth: 1,
    borderColor: colorAlpha(colors.accent, 0.28),
    borderRadius: radius.md,
    backgroundColor: colorAlpha(colors.accent, 0.1),
  },
  button: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
    backgroundColor: colorAlpha(colors.accent, 0.9),
  },
  pressed: { opacity: 0.85, transform: [{ scale: 0.96 }] },
  words: { flex: 1, minWidth: 0, gap: 2 },
  title: { fontWeight: '700' },
}));

/*
 * Draws a tinted row with a round button beside a title, a preview line and an optional third
 * line. Whether the sound plays comes in through `playing`, and presses go out through one
 * callback, so the icon and the button's label change when the owner renders it again with another
 * value.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

interface AppAudioBriefProps {
  /**
   * Called for a press in either state, so the owner has to know whether it means start or pause.
   */
  onPlay: () => void;
  playLabel: string;
  /**
   * Without it the button keeps the name `playLabel` while the sound plays.
   */
  pauseLabel?: string;
  title: string;
  /**
   * With a duration the two share one line: "Preview" and "0:30" give "Preview · 0:30".
   */
  preview: string;
  /** In words. */
  duration?: string;
  subtitle?: string;
  playing?: boolean;
  /** The width and height of the button. */
  size?: number;
}

/** A button that plays a sound, and what the sound is. It keeps nothing: its owner plays. */
export function AppAudioBrief({
  onPlay,
  playLabel,
  pauseLabel = playLabel,
  title,
  preview,
  duration,
  subtitle,
  playing = false,
  size = 28,
}: AppAudioBriefProps) {
  const { accent } = useColors();
  // The icon follows the button's size, rounded to whole units: 28 gives 12, and 48 gives 21.
  return (
    <View
      style={[
        styles.row,
        { backgroundColor: colorAlpha(accent, 0.1), borderColor: colorAlpha(accent, 0.28) },
      ]}
    >
      <Touchable
        label={playing ? pauseLabel : playLabel}
        onPress={onPlay}
        repeats
        style={[styles.button, { width: size, height: size, backgroundColor: accent }]}
        pressedStyle={styles.pressed}
      >
        <AppIcon name={playing ? 'pause' : 'play'} size={Math.round(0.43 * size)} color="#0B0C10" />
      </Touchable>
      <View style={styles.words}>
        <AppText size="caption" tone="accent" style={styles.title}>
          {title}
        </AppText>
        <AppText size="caption" tone="muted">
          {duration ? `${preview} · ${duration}` : preview}
        </AppText>
        {subtitle ? (
          <AppText size="caption" tone="muted">
            {subtitle}
          </AppText>
        ) : null}
      </View>
    </View>
  );
}

/**
 * `words` takes the width left beside the button and may shrink, so long text wraps inside the
 * row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    padding: space.md,
    borderWidth: 1,
    borderRadius: radius.md,
  },
  button: { alignItems: 'center', justifyContent: 'center', borderRadius: radius.pill },
  pressed: { opacity: 0.85, transform: [{ scale: 0.96 }] },
  words: { flex: 1, minWidth: 0, gap: 2 },
  title: { fontWeight: '700' },
});

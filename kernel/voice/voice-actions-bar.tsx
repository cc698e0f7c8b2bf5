/*
 * Shows one of two sets of controls, chosen by the recording flag alone. While recording there is
 * just the orb that stops it; afterwards come recording again, applying and sending. The bar keeps
 * no state and reports each press to its parent, which has to change the props before anything
 * looks different.
 */
import { StyleSheet, View } from 'react-native';
import { VOICE_TEXTS } from '@/kernel/i18n/english/voice';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppSendButton } from '@/kernel/ui/buttons/app-send-button';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { accentInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { VoiceOrb } from './voice-orb';

/**
 * The parent owns both flags. The callbacks carry no text, so the parent must hold the words
 * itself.
 */
interface VoiceActionsBarProps {
  recording: boolean;
  /** There are words to hand over. */
  hasText: boolean;
  onStop: () => void;
  onRerecord: () => void;
  onApply: () => void;
  onSend: () => void;
}

/** Stop, or what can be done with what was said. */
export function VoiceActionsBar({
  recording,
  hasText,
  onStop,
  onRerecord,
  onApply,
  onSend,
}: VoiceActionsBarProps) {
  const { voice } = useTexts(VOICE_TEXTS);
  const colors = useColors();
  const accent = accentInk(colors, useIsDark());
  // Leaving early keeps apply and send off the screen while words are still coming in.
  if (recording) {
    // The orb is always given as recording here, so its toggle can only mean stop.
    return (
      <View style={styles.column}>
        <VoiceOrb recording onToggle={onStop} />
        <AppText size="caption" tone="muted" selectable={false}>
          {voice.tapToStop}
        </AppText>
      </View>
    );
  }
  // Apply and send need words, but recording again stays possible without them: it is the way on
  // when nothing was heard.
  return (
    <View style={styles.row}>
      <Pill icon="clock" label={voice.rerecord} color={colors.text} onPress={onRerecord} />
      <Pill icon="check" label={voice.apply} color={accent} disabled={!hasText} onPress={onApply} />
      <AppSendButton size={38} label={voice.send} disabled={!hasText} onPress={onSend} />
    </View>
  );
}

/**
 * Without a value for disabled, the pill can be pressed.
 */
interface PillProps {
  icon: AppIconName;
  label: string;
  color: string;
  disabled?: boolean;
  onPress: () => void;
}

/** The session plays its own haptic. */
function Pill({ icon, label, color, disabled, onPress }: PillProps) {
  // One colour makes the whole pill: full for icon and label, 0.4 for the border and 0.08 for the
  // ground. The dimmed style comes last and fades all of it together.
  return (
    <Touchable
      label={label}
      feedback="none"
      disabled={disabled}
      onPress={onPress}
      style={[
        styles.pill,
        { borderColor: colorAlpha(color, 0.4), backgroundColor: colorAlpha(color, 0.08) },
        disabled && styles.off,
      ]}
    >
      <AppIcon name={icon} color={color} size={14} />
      <AppText size="caption" selectable={false} style={[styles.label, { color }]}>
        {label}
      </AppText>
    </Touchable>
  );
}

/**
 * Both pills grow equally into the width that the send button leaves. The zero minimum width and
 * the shrinking label let long translations wrap instead of pushing the button out, and the height
 * is a minimum so that a second line fits.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: space.xs },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.sm, paddingVertical: space.xs },
  pill: {
    flex: 1,
    minWidth: 0,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.sm,
    paddingHorizontal: space.sm,
    borderWidth: 1,
    borderRadius: radius.pill,
  },
  off: { opacity: 0.45 },
  label: { flexShrink: 1, fontWeight: '700', textAlign: 'center' },
});

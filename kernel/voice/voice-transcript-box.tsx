/*
 * Shows the transcript in a field that grows with its text, with a hint, a clear button and a
 * character count below. The text belongs to the parent: typing and clearing both go out through
 * onChangeText and come back as transcript. While recording, the footer gives way to a coloured
 * border, yet the field still passes on edits.
 */
import { useRef } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';
import { VOICE_TEXTS } from '@/kernel/i18n/english/voice';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { InputClearButton } from '@/kernel/ui/controls/input-clear-button';
import { AppInput } from '@/kernel/ui/fields/app-input';
import { useFieldHeight } from '@/kernel/ui/fields/use-field-height';
import { AppText } from '@/kernel/ui/text/app-text';
import { rose } from '@/kernel/ui/theme/palette';
import { space } from '@/kernel/ui/theme/tokens';

interface VoiceTranscriptBoxProps {
  transcript: string;
  recording: boolean;
  placeholder: string;
  onChangeText: (text: string) => void;
}

/** The recognized text, which the user can correct by hand. */
export function VoiceTranscriptBox({
  transcript,
  recording,
  placeholder,
  onChangeText,
}: VoiceTranscriptBoxProps) {
  const { voice } = useTexts(VOICE_TEXTS);
  const input = useRef<TextInputInstance>(null);
  // Measured from the text, so words that arrive by voice resize the field as typing does.
  const height = useFieldHeight({ input, text: transcript, min: 96, max: 200 });
  // The count is the plain string length, with outer blanks included and an emoji such as 😀
  // counted as 2.
  return (
    <View style={styles.box}>
      <AppInput
        ref={input}
        label={voice.title}
        placeholder={placeholder}
        value={transcript}
        onChangeText={onChangeText}
        multiline
        style={[height, recording && styles.recording]}
      />
      {!recording && (
        <View style={styles.footer}>
          <AppText size="caption" tone="muted" style={styles.hint}>
            {voice.editHint}
          </AppText>
          {transcript !== '' && <InputClearButton size="sm" onClear={() => onChangeText('')} />}
          <AppText size="caption" tone="muted">
            {interpolate(voice.charCount, { count: transcript.length })}
          </AppText>
        </View>
      )}
    </View>
  );
}

/**
 * The footer's minimum height keeps the row steady when the clear button comes or goes.
 */
const styles = StyleSheet.create({
  box: { gap: space.xs },
  recording: { borderColor: rose, borderWidth: 2 },
  footer: { flexDirection: 'row', alignItems: 'center', gap: space.sm, minHeight: 28 },
  hint: { flex: 1, minWidth: 0 },
});

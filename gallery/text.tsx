/*
 * Shows the text component in each pairing of four sizes and three tones, then long German, Arabic
 * and Chinese samples in the default style. The German one comes again at the end, held to one
 * line.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';

/**
 * Kept as literal types by "as const", so that they fit the size and tone props.
 */
const SIZES = ['title', 'heading', 'body', 'caption'] as const;
const TONES = ['primary', 'muted', 'accent'] as const;
/**
 * The first has to stay the long one, since the single-line text takes it by its place.
 */
const SAMPLES = [
  'Datenschutzgrundverordnungskonforme Benachrichtigungseinstellungen für Mannschaftsmitglieder',
  'اكتب فكرة، وشاهدها تتحول إلى صورة أو أغنية أو مقطع فيديو خلال لحظات.',
  '写下一个想法，看它变成图片、音乐或视频。',
];

export function TextGallery() {
  return (
    <View style={styles.column}>
      {TONES.map((tone) => (
        <View key={tone} style={styles.group}>
          {SIZES.map((size) => (
            <AppText key={size} tone={tone} size={size}>
              {`${size}, ${tone}`}
            </AppText>
          ))}
        </View>
      ))}
      {SAMPLES.map((sample) => (
        <AppText key={sample}>{sample}</AppText>
      ))}
      <AppText numberOfLines={1} tone="muted">
        {SAMPLES[0]}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: space.lg },
  group: { gap: space.xs },
});

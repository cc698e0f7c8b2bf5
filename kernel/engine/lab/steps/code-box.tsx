/*
 * Draws a bordered box with selectable monospace text, for output such as JSON or the YAML-like
 * plan, whose indentation carries meaning.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/kernel/ui/text/app-text';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { font, radius, space } from '@/kernel/ui/theme/tokens';

/** Text in which every blank counts. It runs from left to right in every language. */
export function CodeBox({ text }: { text: string }) {
  const { surfaceMuted, border } = useColors();
  return (
    <View style={[styles.box, { backgroundColor: surfaceMuted, borderColor: border }]}>
      <AppText selectable style={styles.code}>
        {text}
      </AppText>
    </View>
  );
}

/**
 * Both alignment and writing direction are set, since under a right-to-left language either could
 * otherwise move the indentation to the wrong side.
 */
const styles = StyleSheet.create({
  box: { padding: space.md, borderWidth: 1, borderRadius: radius.sm },
  code: {
    fontFamily: 'monospace',
    fontSize: font.caption,
    lineHeight: 18,
    textAlign: 'left',
    writingDirection: 'ltr',
  },
});

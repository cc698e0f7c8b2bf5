/*
 * Draws a short label in a coloured pill, positioned absolutely so that it takes no room in the
 * card's layout, and cuts text that is too long for one line.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/kernel/ui/text/app-text';
import { radius } from '@/kernel/ui/theme/tokens';

/** Lies on the upper edge of a card. */
export function CardRibbon({ text, color }: { text: string; color: string }) {
  return (
    <View style={styles.line}>
      <AppText
        selectable={false}
        numberOfLines={1}
        maxFontSizeMultiplier={1.2}
        style={[styles.ribbon, { backgroundColor: color }]}
      >
        {text}
      </AppText>
    </View>
  );
}

/**
 * The line starts 9 points above its parent's top edge, so rows of cards need a gap that leaves
 * room for it.
 */
const styles = StyleSheet.create({
  line: { position: 'absolute', top: -9, start: 2, end: 2, alignItems: 'center', zIndex: 1 },
  ribbon: {
    maxWidth: '100%',
    paddingHorizontal: 6,
    paddingVertical: 1,
    borderRadius: radius.pill,
    overflow: 'hidden',
    color: '#000',
    fontSize: 11,
    fontWeight: '700',
  },
});

/*
 * Sets a short label on a rounded, faint wash of its own colour.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { wonderRadius } from '@/kernel/wonder/sparks/look/tokens';

/** A word or two on a card, in a colour of its own. */
export function MarkPill({ label, color }: { label: string; color: string }) {
  // The colour is used for the text as given, so a caller that needs it readable on the theme
  // passes it through tagInk first.
  return (
    <View style={[styles.pill, { backgroundColor: colorAlpha(color, 0.14) }]}>
      <AppText numberOfLines={1} selectable={false} style={[styles.label, { color }]}>
        {label}
      </AppText>
    </View>
  );
}

/**
 * May shrink inside a row, where the single line is then cut short.
 */
const styles = StyleSheet.create({
  pill: {
    flexShrink: 1,
    minWidth: 0,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: wonderRadius.pill,
  },
  label: { fontSize: 11, fontWeight: '700' },
});

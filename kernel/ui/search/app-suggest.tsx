/*
 * Draws a rail of suggestion chips, or nothing when there are no items. Each item goes through
 * `suggestLabel` for what is read, while the press hands back the untouched item. Colors come from
 * the theme on each render, and the fixed measures sit in the style sheet. `ChipRail` does the
 * scrolling, and with `bleed` the rail is pulled out to the edges of its padded container.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { CHIP_LINE, ChipRail } from './chip-rail';
import { suggestLabel } from './suggest-label';

interface AppSuggestProps {
  items: readonly string[];
  /** Gets the item as it was given, not the tidied label. */
  onPress: (item: string) => void;
  compact?: boolean;
  /** Scrolls from edge to edge of a container that is padded by `space.lg`. */
  bleed?: boolean;
}

export function AppSuggest({ items, onPress, compact = true, bleed = false }: AppSuggestProps) {
  const { accent, surfaceMuted, text, textMuted } = useColors();
  // Stays below `useColors`: a list that turns empty must not change which hooks run.
  if (items.length === 0) return null;

  const chips = (
    <ChipRail compact={compact} contentContainerStyle={bleed && styles.edgeToEdge}>
      {items.map((item) => {
        const label = suggestLabel(item);
        return (
          <Touchable
            key={item}
            label={label}
            feedback="none"
            onPress={() => onPress(item)}
            style={[
              styles.chip,
              {
                backgroundColor: colorAlpha(surfaceMuted, 0.8),
                borderColor: colorAlpha(text, 0.08),
              },
            ]}
            pressedStyle={{ opacity: 0.8, borderColor: colorAlpha(accent, 0.3) }}
          >
            {({ pressed }) => (
              <AppText
                numberOfLines={1}
                selectable={false}
                style={[styles.label, { color: pressed ? text : textMuted }]}
              >
                {label}
              </AppText>
            )}
          </Touchable>
        );
      })}
    </ChipRail>
  );
  // `ChipRail` takes no `style`, so the margin sits on a wrapper. Its `space.xs - space.lg` and
  // the rail's own `-space.xs` add up to `-space.lg`, which `edgeToEdge` pads back, so the first
  // chip still lines up with the container's content.
  return bleed ? <View style={styles.bleed}>{chips}</View> : chips;
}

const styles = StyleSheet.create({
  // The rail itself reaches further by `space.xs`: beyond the edge the whole screen could slip.
  bleed: { marginHorizontal: space.xs - space.lg },
  edgeToEdge: { paddingHorizontal: space.lg },
  chip: {
    flexShrink: 0,
    paddingHorizontal: 10,
    paddingVertical: 4.5,
    borderWidth: 1,
    borderRadius: radius.pill,
  },
  label: { fontSize: 11, lineHeight: CHIP_LINE, fontWeight: '600' },
});

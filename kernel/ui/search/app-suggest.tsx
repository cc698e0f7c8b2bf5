import { StyleSheet } from 'react-native';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius } from '@/kernel/ui/theme/tokens';
import { CHIP_LINE, ChipRail } from './chip-rail';
import { suggestLabel } from './suggest-label';

interface AppSuggestProps {
  items: readonly string[];
  /** Gets the item as it was given, not the tidied label. */
  onPress: (item: string) => void;
  compact?: boolean;
}

export function AppSuggest({ items, onPress, compact = true }: AppSuggestProps) {
  const { accent, surfaceMuted, text, textMuted } = useColors();
  if (items.length === 0) return null;

  return (
    <ChipRail compact={compact}>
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
}

const styles = StyleSheet.create({
  chip: {
    flexShrink: 0,
    paddingHorizontal: 10,
    paddingVertical: 4.5,
    borderWidth: 1,
    borderRadius: radius.pill,
  },
  label: { fontSize: 11, lineHeight: CHIP_LINE, fontWeight: '600' },
});

import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useScreenTabKeys, useSheetTabKeys } from '@/kernel/keyboard/tab-keys';
import { hapticSelection } from '@/kernel/platform/haptics';
import { a11yTab, a11yTabList } from '@/kernel/ui/a11y/a11y-props';
import { useOnScreen } from '@/kernel/ui/motion/use-on-screen';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import type { ColorSet } from '@/kernel/ui/theme/color-sets';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { CHIP_LINE, CHIP_SLOP, ChipRail } from './chip-rail';

export interface FilterOption<Id extends string = string> {
  id: Id;
  label: string;
}

interface AppFilterRailProps<Id extends string> {
  options: readonly FilterOption<Id>[];
  /** The id of the chosen option; one that is none of them leaves every chip off. */
  value: Id;
  onChange: (id: Id) => void;
  /** What the filters are about, for a screen reader. */
  label?: string;
  /** The arrow keys step through the options, on a screen or in a sheet. */
  arrowKeys?: boolean;
  sheetKeys?: boolean;
  /** Scrolls from edge to edge of a container that is padded by `space.lg`. */
  bleed?: boolean;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

export function AppFilterRail<Id extends string>({
  options,
  value,
  onChange,
  label,
  arrowKeys = false,
  sheetKeys = false,
  bleed = false,
  style,
  contentContainerStyle,
}: AppFilterRailProps<Id>) {
  const colors = useColors();
  const { ref, onScreen } = useOnScreen();
  const order = options.map((option) => option.id);
  useScreenTabKeys(order, value, onChange, arrowKeys && onScreen);
  useSheetTabKeys(order, value, onChange, sheetKeys && onScreen);

  function choose(id: Id) {
    if (id === value) return;
    hapticSelection();
    onChange(id);
  }

  return (
    <View ref={ref} {...a11yTabList(label)} style={[bleed && styles.bleed, style]}>
      <ChipRail
        contentContainerStyle={[bleed ? styles.edgeToEdge : styles.inset, contentContainerStyle]}
      >
        {options.map((option) => {
          const selected = option.id === value;
          return (
            <Pressable
              key={option.id}
              {...a11yTab(option.label, selected)}
              onPress={() => choose(option.id)}
              hitSlop={CHIP_SLOP}
              unstable_pressDelay={0}
              style={({ pressed }) => [
                styles.chip,
                chipPaint(colors, selected),
                pressed && styles.pressed,
              ]}
            >
              <AppText
                size="caption"
                tone={selected ? 'accent' : 'muted'}
                numberOfLines={1}
                selectable={false}
                style={selected ? styles.chosen : styles.label}
              >
                {option.label}
              </AppText>
            </Pressable>
          );
        })}
      </ChipRail>
    </View>
  );
}

function chipPaint({ accent, surfaceMuted, textMuted }: ColorSet, selected: boolean): ViewStyle {
  return selected
    ? { backgroundColor: colorAlpha(accent, 0.22), borderColor: colorAlpha(accent, 0.75) }
    : {
        backgroundColor: colorAlpha(surfaceMuted, 0.85),
        borderColor: colorAlpha(textMuted, 0.2),
      };
}

const styles = StyleSheet.create({
  bleed: { marginHorizontal: -space.lg },
  // The rail itself reaches further by `space.xs`.
  edgeToEdge: { paddingHorizontal: space.lg + space.xs },
  inset: { paddingEnd: space.md },
  chip: {
    flexShrink: 0,
    paddingHorizontal: space.md,
    paddingVertical: 6,
    borderWidth: 1,
    borderRadius: radius.pill,
  },
  label: { lineHeight: CHIP_LINE, fontWeight: '600' },
  chosen: { lineHeight: CHIP_LINE, fontWeight: '700' },
  pressed: { opacity: 0.85 },
});

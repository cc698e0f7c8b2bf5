/*
 * Shows a sideways scrolling rail of chips from which one is chosen. The choice belongs to the
 * caller: `value` comes in, and both a press on a chip and the arrow keys go out through the same
 * `onChange`. `useChosenInView` is given the chosen id and the layouts of the rail and its
 * options, and holds the ref of the scroller. The look of a chip is worked out here, while
 * `OptionTabs` draws it.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useScreenTabKeys, useSheetTabKeys } from '@/kernel/keyboard/tab-keys';
import { a11yTabList } from '@/kernel/ui/a11y/a11y-props';
import { type OneOfMany, type OptionLook, OptionTabs } from '@/kernel/ui/controls/option-tabs';
import { useOnScreen } from '@/kernel/ui/motion/use-on-screen';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import type { ColorSet } from '@/kernel/ui/theme/color-sets';
import { accentInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { CHIP_LINE, ChipRail } from './chip-rail';
import { useChosenInView } from './use-chosen-in-view';

interface AppFilterRailProps<Id extends string> extends OneOfMany<Id> {
  value: Id;
  /** The arrow keys step through the options, on a screen or in a sheet. */
  arrowKeys?: boolean;
  /**
   * Like `arrowKeys`, but through the key hook for sheets. Both are off unless asked for.
   */
  sheetKeys?: boolean;
  /** Choosing the chosen one counts too; else it rests. */
  repeats?: boolean;
  /** Scrolls from edge to edge of a container that is padded by `space.lg`. */
  bleed?: boolean;
  style?: StyleProp<ViewStyle>;
  /**
   * Applied after the rail's own padding, so it can override it.
   */
  contentContainerStyle?: StyleProp<ViewStyle>;
}

export function AppFilterRail<Id extends string>({
  label,
  arrowKeys = false,
  sheetKeys = false,
  bleed = false,
  style,
  contentContainerStyle,
  ...choice
}: AppFilterRailProps<Id>) {
  const colors = useColors();
  const isDark = useIsDark();
  // The ref must stay on the outer view, as `onScreen` is measured there and switches the keys
  // below.
  const { ref, onScreen } = useOnScreen();
  const { options, value, onChange } = choice;
  // The keys step in the order in which the chips are shown.
  const order = options.map((option) => option.id);
  // The parts belong together: `rail` and `onRailLayout` go to the scroller, `onOptionLayout` to
  // the options inside it.
  const { rail, onRailLayout, onOptionLayout } = useChosenInView(value);
  // Both key hooks run on each render, as hooks must, and the last argument turns them on or off.
  // A rail that is off screen therefore leaves the arrow keys alone.
  useScreenTabKeys(order, value, onChange, arrowKeys && onScreen);
  useSheetTabKeys(order, value, onChange, sheetKeys && onScreen);

  return (
    <View ref={ref} {...a11yTabList(label)} style={[bleed && styles.bleed, style]}>
      <ChipRail
        ref={rail}
        onLayout={onRailLayout}
        contentContainerStyle={[bleed ? styles.edgeToEdge : styles.inset, contentContainerStyle]}
      >
        <OptionTabs
          {...choice}
          look={(selected) => chipLook(colors, isDark, selected)}
          oneLine
          onOptionLayout={onOptionLayout}
        />
      </ChipRail>
    </View>
  );
}

/**
 * The chosen chip differs in fill, edge, ink and weight, so it does not rest on colour alone.
 */
function chipLook(colors: ColorSet, isDark: boolean, selected: boolean): OptionLook {
  const { accent, surfaceMuted, textMuted } = colors;
  // Fill first, edge second. The chosen chip has a faint accent fill of 0.16 within a strong edge
  // of 0.75.
  const [fill, edge] = selected
    ? [colorAlpha(accent, 0.16), colorAlpha(accent, 0.75)]
    : [colorAlpha(surfaceMuted, 0.85), colorAlpha(textMuted, 0.2)];
  return {
    tile: [styles.chip, { backgroundColor: fill, borderColor: edge }],
    ink: selected ? accentInk(colors, isDark) : textMuted,
    words: selected ? styles.chosen : styles.label,
  };
}

const styles = StyleSheet.create({
  // The rail itself reaches further by `space.xs`: beyond the edge the whole screen could slip.
  bleed: { marginHorizontal: space.xs - space.lg },
  edgeToEdge: { paddingHorizontal: space.lg },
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
});

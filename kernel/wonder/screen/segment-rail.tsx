/*
 * Draws a row of equal tabs with a light behind the chosen one. The measured width of the track
 * gives the width of a cell, and the cell times the index of the chosen item gives the place of
 * the light. The hook below turns that place into an animated value. What is chosen belongs to the
 * parent: presses and keys only report an id through `onChange`, and the light moves once `value`
 * has changed.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, I18nManager, StyleSheet, View } from 'react-native';
import { useScreenTabKeys } from '@/kernel/keyboard/tab-keys';
import { a11yTabList } from '@/kernel/ui/a11y/a11y-props';
import { type Option, OptionTabs } from '@/kernel/ui/controls/option-tabs';
import { useAnimatedNumber } from '@/kernel/ui/motion/animated-number';
import { NATIVE_DRIVER } from '@/kernel/ui/motion/native-driver';
import { useReducedMotion } from '@/kernel/ui/motion/reduced-motion';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { wonderRadius, wonderType } from '@/kernel/wonder/sparks/look/tokens';
import { useWonderSkin } from '@/kernel/wonder/sparks/look/use-skin';

interface WonderRailProps<Id extends string> {
  items: readonly Option<Id>[];
  value: Id;
  onChange: (id: Id) => void;
  /** What is chosen here, for a screen reader. */
  label: string;
}

/**
 * Padding and border of the track. The styles and the calculation of the cell share both numbers,
 * or the light would drift from the tabs.
 */
const INSET = 4;
const EDGE = 1;

/** What the screen can show, side by side; a light slides to the one that it does. */
export function WonderRail<Id extends string>({
  items,
  value,
  onChange,
  label,
}: WonderRailProps<Id>) {
  const { line, float, lineLive, accent, text, muted } = useWonderSkin();
  // Zero until the first layout. The cell is then zero too, so no light is drawn and the slide
  // gets null.
  const [width, setWidth] = useState(0);
  const ids = items.map(({ id }) => id);
  // A track of 390 with four items leaves 390 - 10 = 380, so a cell is 95 wide.
  const cell = Math.max(0, (width - 2 * (INSET + EDGE)) / items.length);
  // The third item then lies at 2 * 95 = 190. A value that is not among the items counts as the
  // first, so the light never leaves the track.
  const slide = useSlide(cell > 0 ? Math.max(0, ids.indexOf(value)) * cell : null);
  useScreenTabKeys(ids, value, onChange);
  const fontSize = items.length < 5 ? wonderType.body : wonderType.caption;
  return (
    <View
      {...a11yTabList(label)}
      onLayout={({ nativeEvent }) => setWidth(Math.round(nativeEvent.layout.width))}
      style={[styles.track, { backgroundColor: float, borderColor: line }]}
    >
      {cell > 0 && (
        <Animated.View
          style={[
            styles.cursor,
            { width: cell, backgroundColor: colorAlpha(accent, 0.18), borderColor: lineLive },
            { transform: [{ translateX: slide }] },
          ]}
        />
      )}
      <OptionTabs
        options={items}
        value={value}
        onChange={onChange}
        oneLine
        mostGrowth={1.3}
        pressedStyle={styles.pressed}
        look={(selected) => ({
          tile: styles.cell,
          ink: selected ? text : muted,
          words: [styles.label, { fontSize }],
        })}
      />
    </View>
  );
}

/** Runs to the place; the first one that is known it simply has. */
function useSlide(to: number | null): Animated.Value {
  const value = useAnimatedNumber(0);
  const still = useReducedMotion();
  const hasPlace = useRef(false);
  useEffect(() => {
    if (to === null) return;
    // `start` puts the light at the right edge in a right-to-left layout, but `translateX` always
    // counts to the right. So 190 has to become -190 there.
    const place = I18nManager.getConstants().isRTL ? -to : to;
    // The first known place is set without a run, or the light would slide in from the first tab
    // on opening. With reduced motion every later move is a jump as well.
    if (still || !hasPlace.current) {
      value.setValue(place);
      hasPlace.current = true;
      return;
    }
    const run = Animated.timing(value, {
      toValue: place,
      duration: 260,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: NATIVE_DRIVER,
    });
    run.start();
    // A new target or an unmount ends the run; the next one starts from where the light stands.
    return () => run.stop();
  }, [value, to, still]);
  return value;
}

const styles = StyleSheet.create({
  track: {
    flexDirection: 'row',
    padding: INSET,
    borderWidth: EDGE,
    borderRadius: wonderRadius.pill,
  },
  cursor: {
    position: 'absolute',
    top: INSET,
    bottom: INSET,
    start: INSET,
    borderWidth: 1,
    borderRadius: wonderRadius.pill,
  },
  cell: { flex: 1, minWidth: 0, minHeight: 38, paddingHorizontal: 4 },
  label: { fontWeight: '800' },
  pressed: { opacity: 0.6 },
});

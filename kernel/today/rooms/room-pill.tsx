/*
 * Draws one room as a tab, with icon and number above the name and a line at the lower edge when
 * it is selected. The name comes first in the tree and the reversed column puts it below, so
 * changing the direction or the order of the children alone would turn the pill over. It holds no
 * state: selection, count and both callbacks come from the bar.
 */
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import type { TodayRoomRow } from '@/kernel/today/room-table';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

interface RoomPillProps {
  room: TodayRoomRow;
  /** How much stands in it. */
  count?: number;
  selected: boolean;
  onPress: () => void;
  onLayout: (event: LayoutChangeEvent) => void;
}

/**
 * Without a count, or with 0, the number is missing both from the pill and from its label; a count
 * of 3 on "Notes" gives the label "Notes 3".
 */
export function RoomPill({ room, count, selected, onPress, onLayout }: RoomPillProps) {
  const { accent, icon, label } = room;
  const { surfaceMuted, text, textMuted } = useColors();
  // Used for the icon and the number of the selected pill only; border, ground and line take the
  // accent itself.
  const ink = tagInk(accent, useIsDark());
  // Both looks set the same two colours over one fixed border width, so choosing a room moves
  // nothing.
  const look = selected
    ? { backgroundColor: colorAlpha(accent, 0.22), borderColor: colorAlpha(accent, 0.85) }
    : { backgroundColor: colorAlpha(surfaceMuted, 0.9), borderColor: colorAlpha(textMuted, 0.2) };
  return (
    <Touchable
      role="tab"
      label={count ? `${label} ${count}` : label}
      selected={selected}
      feedback={selected ? 'none' : 'light'}
      repeats
      onPress={onPress}
      onLayout={onLayout}
      style={[styles.pill, look]}
      pressedStyle={styles.pressed}
    >
      <AppText
        numberOfLines={1}
        selectable={false}
        maxFontSizeMultiplier={1.4}
        style={[styles.label, !selected && { color: textMuted }]}
      >
        {label}
      </AppText>
      <View style={styles.top}>
        <View style={[styles.disc, { backgroundColor: colorAlpha(accent, selected ? 0.3 : 0.16) }]}>
          <AppIcon name={icon} size={12} color={selected ? ink : text} />
        </View>
        {count ? (
          <AppText selectable={false} style={[styles.count, { color: selected ? ink : textMuted }]}>
            {/* A page reads both texts as one: the blank keeps them apart. */}
            {` ${count}`}
          </AppText>
        ) : null}
      </View>
      {selected && <View style={[styles.line, { backgroundColor: accent }]} />}
    </Touchable>
  );
}

/**
 * Five pills at their least width need 5 * 60 + 4 * 6 = 324 with the bar's gaps, before its
 * padding; a narrower bar scrolls. The height is fixed, so the name's size of 11 may grow to 11 *
 * 1.4 = 15.4 at most.
 */
const styles = StyleSheet.create({
  // They share the width where there is enough of it, and else scroll.
  pill: {
    flexGrow: 1,
    minWidth: 60,
    height: 60,
    // The name stands below its icon, and is read before the number.
    flexDirection: 'column-reverse',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 4,
    borderWidth: 1,
    borderRadius: 14,
    overflow: 'hidden',
  },
  pressed: { opacity: 0.9, transform: [{ scale: 0.98 }] },
  top: { flexDirection: 'row', alignItems: 'center', gap: 1 },
  disc: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
  },
  count: { fontSize: 11, fontWeight: '800' },
  label: { fontSize: 11, fontWeight: '700' },
  line: { position: 'absolute', bottom: 0, start: 10, end: 10, height: 2, borderRadius: space.xs },
});

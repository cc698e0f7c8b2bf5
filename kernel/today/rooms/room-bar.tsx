/*
 * Draws the offered rooms as a strip of tabs that scrolls sideways. The parent owns the choice: a
 * press only calls onSelect, and the pill looks selected once the new room comes back as a prop.
 * The keyboard hook gets the same callback, so both ways of choosing end in one place. Counts are
 * looked up by room id and may be missing.
 */
import { StyleSheet, View } from 'react-native';
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useScreenTabKeys } from '@/kernel/keyboard/tab-keys';
import { useIsInFront } from '@/kernel/nav/back-claims';
import type { TodayRoom } from '@/kernel/surfaces/links/today-links';
import type { TodayRoomRow } from '@/kernel/today/room-table';
import { a11yTabList } from '@/kernel/ui/a11y/a11y-props';
import { AppHScroll } from '@/kernel/ui/layout/app-h-scroll';
import { useChosenInView } from '@/kernel/ui/search/use-chosen-in-view';
import { space } from '@/kernel/ui/theme/tokens';
import { useTodayRoomCounts } from './room-counts';
import { RoomPill } from './room-pill';

interface TodayRoomsProps {
  /** The offered rooms. */
  items: readonly TodayRoomRow[];
  selected: TodayRoom;
  onSelect: (room: TodayRoom) => void;
}

/** The way from room to room. */
export function TodayRooms({ items, selected, onSelect }: TodayRoomsProps) {
  const { today } = useTexts(TODAY_TEXTS);
  const counts = useTodayRoomCounts();
  // The hook needs the layout of the rail and of each pill, reported under the room's id.
  const { rail, onRailLayout, onOptionLayout } = useChosenInView(selected);
  const order = items.map(({ id }) => id);
  useScreenTabKeys(order, selected, onSelect, useIsInFront());
  return (
    <View {...a11yTabList(today.title)} style={styles.bar}>
      <AppHScroll
        ref={rail}
        compact
        gap={6}
        onLayout={onRailLayout}
        contentContainerStyle={styles.pills}
      >
        {items.map((room) => (
          <RoomPill
            key={room.id}
            room={room}
            count={counts[room.id]}
            selected={room.id === selected}
            onPress={() => onSelect(room.id)}
            onLayout={(event) => onOptionLayout(room.id, event)}
          />
        ))}
      </AppHScroll>
    </View>
  );
}

/**
 * The pills' padding gives back what the bar's negative margin takes, so the first pill starts in
 * line with the rest of the screen.
 */
const styles = StyleSheet.create({
  // From edge to edge of the padded screen.
  bar: { marginHorizontal: -space.lg },
  pills: { minWidth: '100%', paddingHorizontal: space.lg, paddingBottom: 0 },
});

import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { AppHScroll } from '@/kernel/ui/layout/app-h-scroll';
import { space } from '@/kernel/ui/theme/tokens';

/** Room for the ring around a focused card, which the scroll view would cut off. */
const RING = 3;

/** A rail of cards from edge to edge of the studio, which takes no more height than they do. */
export function StudioRail(rail: ComponentProps<typeof AppHScroll>) {
  return (
    <AppHScroll
      compact
      gap={space.sm}
      {...rail}
      style={styles.rail}
      contentContainerStyle={styles.cards}
    />
  );
}

const styles = StyleSheet.create({
  rail: { marginHorizontal: -space.lg, marginVertical: -RING },
  cards: { paddingHorizontal: space.lg, paddingTop: RING, paddingBottom: RING },
});

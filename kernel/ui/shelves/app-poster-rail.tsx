import { ScrollView, StyleSheet, View } from 'react-native';
import { IS_HARMONY } from '@/kernel/platform/flags';
import { SIDEWAYS_SCROLL } from '@/kernel/ui/layout/sideways-scroll';
import { space } from '@/kernel/ui/theme/tokens';
import { AppPoster, type AppPosterProps, POSTER_WIDTH } from './app-poster';
import { RAIL_SNAP, STOP_SNAP } from './rail-snap';

export interface PosterItem extends AppPosterProps {
  /** Its own within the rail. */
  id: string;
}

/** Runs to the edges of a screen that is padded by `space.lg`, and rests with a poster at the content's edge. */
export function AppPosterRail({ items }: { items: readonly PosterItem[] }) {
  return (
    <ScrollView
      {...SIDEWAYS_SCROLL}
      style={[styles.rail, RAIL_SNAP]}
      contentContainerStyle={styles.track}
      snapToInterval={POSTER_WIDTH + GAP}
      disableIntervalMomentum
      removeClippedSubviews={items.length > ALWAYS_ATTACHED && !IS_HARMONY}
    >
      {items.map(({ id, ...poster }) => (
        <View key={id} style={STOP_SNAP}>
          <AppPoster {...poster} />
        </View>
      ))}
    </ScrollView>
  );
}

const GAP = 10;
const ALWAYS_ATTACHED = 12;
/** Room for shadows and for the focus, which the scroller would cut off. */
const BLEED = space.sm;

const styles = StyleSheet.create({
  rail: {
    flexGrow: 0,
    flexShrink: 0,
    marginHorizontal: -space.lg,
    marginVertical: -BLEED,
  },
  track: { gap: GAP, paddingHorizontal: space.lg, paddingVertical: BLEED },
});

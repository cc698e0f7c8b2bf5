/*
 * Lays tiles out in wrapping rows: at a basis of 47% two share a row, and one left over grows to
 * the full width.
 */
import { StyleSheet, View } from 'react-native';
import { space } from '@/kernel/ui/theme/tokens';
import { AppTile, type AppTileProps } from './app-tile';

export interface TileItem extends AppTileProps {
  /** Its own within the grid. */
  id: string;
}

export function AppTileGrid({ items }: { items: readonly TileItem[] }) {
  return (
    <View style={styles.grid}>
      {items.map((item) => (
        <AppTile key={item.id} {...item} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: space.sm },
});

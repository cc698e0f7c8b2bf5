/*
 * Lays tiles out in wrapping lines; how many fit is decided by the tile's own width. The `id` is
 * the React key, so it must be unique within `items`, which `shelfOrder` ensures for apps.
 */
import { StyleSheet, View } from 'react-native';
import type { ToggleStar } from '@/kernel/market/stars/use-star-echo';
import { space } from '@/kernel/ui/theme/tokens';
import { ShelfTileItem } from './shelf-item';
import type { ShelfTile } from './shelf-items';

interface ShelfTileGridProps {
  items: readonly ShelfTile[];
  onStar: ToggleStar;
}

export function ShelfTileGrid({ items, onStar }: ShelfTileGridProps) {
  return (
    <View style={styles.grid}>
      {items.map((tile) => (
        <ShelfTileItem key={tile.id} item={tile} onStar={onStar} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: space.sm },
});

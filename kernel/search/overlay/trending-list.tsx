/*
 * Lists terms to start from as numbered rows, each with a title and what it is about. A press
 * hands back the title alone, which the caller then searches for.
 */
import { StyleSheet, View } from 'react-native';
import type { TrendingTerm } from '@/kernel/search/samples';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';

interface SearchTrendingProps {
  items: readonly TrendingTerm[];
  onPress: (term: string) => void;
}

/**
 * Rows at index 0 and 1, shown as 1 and 2, get the accent tone; from 3 on the number is muted.
 */
const IN_FRONT = 2;

/** Terms to begin with. */
export function SearchTrending({ items, onPress }: SearchTrendingProps) {
  return (
    <View>
      {items.map(({ id, title, area }, index) => (
        <Touchable
          key={id}
          label={`${title} ${area}`}
          worded
          onPress={() => onPress(title)}
          style={styles.row}
          pressedStyle={styles.pressed}
        >
          <AppText
            size="caption"
            tone={index < IN_FRONT ? 'accent' : 'muted'}
            selectable={false}
            style={styles.rank}
          >
            {index + 1}
          </AppText>
          <AppText numberOfLines={1} selectable={false} style={styles.title}>
            {title}
          </AppText>
          <AppText
            size="caption"
            tone="muted"
            numberOfLines={1}
            selectable={false}
            style={styles.area}
          >
            {area}
          </AppText>
        </Touchable>
      ))}
    </View>
  );
}

/**
 * The fixed rank width lets the titles start at the same edge. The title takes the space left and
 * may shrink until it is cut short, while the area keeps its width up to 40% of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.sm, minHeight: 44 },
  rank: { width: 20, fontWeight: '800', textAlign: 'center' },
  title: { flex: 1, minWidth: 0, fontWeight: '600' },
  area: { flexShrink: 0, maxWidth: '40%' },
  pressed: { opacity: 0.75 },
});

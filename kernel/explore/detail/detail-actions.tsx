import { StyleSheet, View } from 'react-native';
import { RoundAction } from '@/kernel/creation/job-sheet/round-action';
import type { DetailVerb } from '@/kernel/explore/actions/detail-verbs';
import { space } from '@/kernel/ui/theme/tokens';

/** What can be done with the piece in front, four in a row. */
export function ExploreDetailActions({ items }: { items: readonly DetailVerb[] }) {
  if (items.length === 0) return null;
  return (
    <View style={styles.rows}>
      {items.map(({ key, icon, label, on, disabled = false, onPress }) => (
        <View key={key} style={styles.cell}>
          <RoundAction
            name={icon}
            label={label}
            caption={label}
            captionLines={2}
            tone={on ? 'on' : 'muted'}
            disabled={disabled}
            onPress={onPress}
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { flexDirection: 'row', flexWrap: 'wrap', rowGap: space.md },
  cell: { width: '25%', flexDirection: 'row', paddingHorizontal: space.xs / 2 },
});

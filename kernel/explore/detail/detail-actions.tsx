import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { RoundAction } from '@/kernel/creation/job-sheet/round-action';
import type { DetailVerb } from '@/kernel/explore/actions/detail-verbs';
import { AppHScroll } from '@/kernel/ui/layout/app-h-scroll';
import { space } from '@/kernel/ui/theme/tokens';
import { coverSize } from './cover-size';

/** Four buttons and a half fit on the screen. The half one shows that there are more. */
const IN_VIEW = 4.5;

/** What can be done with the piece in front, in one quiet row. */
export function ExploreDetailActions({ items }: { items: readonly DetailVerb[] }) {
  const cell = { width: Math.floor(coverSize(useWindowDimensions().width).width / IN_VIEW) };
  if (items.length === 0) return null;
  return (
    <AppHScroll compact gap={0} style={styles.rail} contentContainerStyle={styles.row}>
      {items.map(({ key, icon, label, on, disabled = false, onPress }) => (
        <View key={key} style={[styles.cell, cell]}>
          <RoundAction
            name={icon}
            label={label}
            caption={label}
            captionLines={2}
            tone={on ? 'on' : 'muted'}
            bare
            disabled={disabled}
            onPress={onPress}
          />
        </View>
      ))}
    </AppHScroll>
  );
}

const styles = StyleSheet.create({
  // From edge to edge of the sheet.
  rail: { marginHorizontal: -space.md },
  row: { alignItems: 'flex-start', paddingHorizontal: space.md },
  cell: { flexDirection: 'row', paddingHorizontal: space.xs / 2 },
});

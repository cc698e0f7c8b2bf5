/*
 * Draws a row of equally wide cells, each a value above its label. The values arrive as finished
 * text, so the caller decides how numbers and unknown figures look.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/kernel/ui/text/app-text';
import { wonderType } from '@/kernel/wonder/sparks/look/tokens';
import { useWonderSkin } from '@/kernel/wonder/sparks/look/use-skin';

interface StatsCell {
  id: string;
  label: string;
  value: string;
}

/** Figures side by side. */
export function WonderDomeStats({ cells }: { cells: readonly StatsCell[] }) {
  // Each cell is one accessible element that reads label before value, though the eye meets the
  // value first. The dividing line belongs to the start side of each cell but the first, so three
  // cells get two lines, and these follow the writing direction.
  const { text, muted, line } = useWonderSkin();
  return (
    <View style={styles.row}>
      {cells.map(({ id, label, value }, at) => (
        <View
          key={id}
          accessible
          accessibilityRole="text"
          accessibilityLabel={`${label} ${value}`}
          style={[styles.cell, at > 0 && [styles.next, { borderColor: line }]]}
        >
          <AppText
            numberOfLines={1}
            adjustsFontSizeToFit
            maxFontSizeMultiplier={1.4}
            style={[styles.value, { color: text }]}
          >
            {value}
          </AppText>
          <AppText numberOfLines={1} style={[styles.label, { color: muted }]}>
            {label}
          </AppText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  cell: { flex: 1, minWidth: 0, alignItems: 'center', paddingHorizontal: 6 },
  next: { borderStartWidth: StyleSheet.hairlineWidth },
  value: { fontSize: wonderType.sectionTitle, fontWeight: '900', fontVariant: ['tabular-nums'] },
  label: { fontSize: 11, fontWeight: '700' },
});

/*
 * Draws a still outline of a shelf while its content loads: one large block, then rows with a
 * thumbnail and two bars. `SkeletonBlock` around it supplies the pulse and the spoken label, so
 * the shapes here carry neither. The hero and the rows share one look, and the shapes inside a row
 * are tinted separately to stand out from it.
 */
import { StyleSheet, View } from 'react-native';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { SkeletonBlock, skeletonRows, useSkeletonLook } from './skeleton-block';

interface AppShelfSkeletonProps {
  /** Spoken, never shown. */
  label?: string;
  /**
   * Counts the rows below the hero, which is drawn in any case. `skeletonRows` keeps it from 1 to
   * 6, so 0 still gives one row.
   */
  rows?: number;
}

/** The outline of a shelf: its large first piece above rows with a picture and two lines. */
export function AppShelfSkeleton({ label, rows = 3 }: AppShelfSkeletonProps) {
  const colors = useColors();
  const look = useSkeletonLook();
  return (
    <SkeletonBlock label={label}>
      <View style={[styles.hero, look]} />
      {skeletonRows(rows).map((row) => (
        <View key={row} style={[styles.row, look]}>
          <View style={[styles.thumb, { backgroundColor: colorAlpha(colors.accent, 0.12) }]} />
          <View style={styles.lines}>
            <View style={[styles.title, { backgroundColor: colorAlpha(colors.text, 0.1) }]} />
            <View style={[styles.meta, { backgroundColor: colorAlpha(colors.text, 0.06) }]} />
          </View>
        </View>
      ))}
    </SkeletonBlock>
  );
}

const styles = StyleSheet.create({
  hero: { height: 116, borderRadius: radius.lg },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    padding: space.md,
    borderRadius: radius.md,
  },
  thumb: { width: 46, height: 46, borderRadius: radius.sm },
  lines: { flex: 1, gap: space.sm },
  title: { height: 10, width: '72%', borderRadius: radius.pill },
  meta: { height: 10, width: '44%', borderRadius: radius.pill },
});

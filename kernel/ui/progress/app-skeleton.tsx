import { StyleSheet, View } from 'react-native';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { SkeletonBlock, skeletonRows, useSkeletonLook } from './skeleton-block';

interface AppSkeletonProps {
  /** Spoken, never shown. */
  label?: string;
  rows?: number;
}

/** Plain bars in the place of content that is on its way. */
export function AppSkeleton({ label, rows = 2 }: AppSkeletonProps) {
  const look = useSkeletonLook();
  return (
    <SkeletonBlock label={label}>
      {skeletonRows(rows).map((row) => (
        <View key={row} style={[styles.bar, look, row % 2 === 1 && styles.short]} />
      ))}
    </SkeletonBlock>
  );
}

const styles = StyleSheet.create({
  bar: { height: space.xl, borderRadius: radius.md },
  short: { width: '68%', alignSelf: 'flex-start' },
});

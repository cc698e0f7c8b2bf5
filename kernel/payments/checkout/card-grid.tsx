import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { space } from '@/kernel/ui/theme/tokens';

interface CardGridProps {
  /** So many stand side by side. */
  columns: 2 | 3;
  /** Without it there is room for ribbons. */
  rowGap?: number;
  children: ReactNode;
}

/** Cards of one size. */
export function CardGrid({ columns, rowGap = space.lg, children }: CardGridProps) {
  return (
    <View style={[styles.grid, { rowGap }]}>
      {Children.map(children, (card) => (
        <View style={[styles.cell, columns === 2 ? styles.half : styles.third]}>{card}</View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -space.xs },
  cell: { paddingHorizontal: space.xs },
  half: { width: '50%' },
  third: { width: '33.33%' },
});

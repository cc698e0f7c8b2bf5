import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLargeText } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';

interface CardGridProps {
  /** So many stand side by side, one less where the phone's text is large. */
  columns: 2 | 3;
  /** Without it there is room for ribbons. */
  rowGap?: number;
  children: ReactNode;
}

/** Cards of one size. */
export function CardGrid({ columns, rowGap = space.lg, children }: CardGridProps) {
  const isLarge = useLargeText();
  const width = WIDTHS[columns - (isLarge ? 2 : 1)];
  return (
    <View style={[styles.grid, { rowGap }]}>
      {Children.map(children, (card) => (
        <View style={[styles.cell, { width }]}>{card}</View>
      ))}
    </View>
  );
}

const WIDTHS = ['100%', '50%', '33.33%'] as const;

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -space.xs },
  cell: { paddingHorizontal: space.xs },
});

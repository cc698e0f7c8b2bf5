import { StyleSheet } from 'react-native';
import { useLargeText } from '@/kernel/ui/theme/theme-bridge';

/**
 * For a row that has no room for large texts side by side: `row` lets its parts go below each other, `first` gives
 * one of them a line of its own, and `words` leaves them beside an icon while what follows may go below.
 */
export function useStacking() {
  return useLargeText() ? STACKED : SIDE_BY_SIDE;
}

const SIDE_BY_SIDE = { row: undefined, first: undefined, words: undefined };
const STACKED = StyleSheet.create({
  row: { flexWrap: 'wrap' },
  first: { flexBasis: '100%' },
  words: { minWidth: 150 },
});

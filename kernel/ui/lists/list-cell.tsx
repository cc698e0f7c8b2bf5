import { createContext, type ReactNode, type RefObject, use, useLayoutEffect } from 'react';
import {
  type LayoutChangeEvent,
  type StyleProp,
  View,
  type ViewInstance,
  type ViewStyle,
} from 'react-native';
import { placeInOrder, readInOrder } from './reading-order';

/** The paddings of the cells, one a column: a view of its own for each gap would cost every row a node. */
export const CellGaps = createContext<readonly ViewStyle[]>([]);

interface ListCellProps {
  ref: RefObject<ViewInstance | null>;
  index: number;
  style?: StyleProp<ViewStyle>;
  onLayout?: (event: LayoutChangeEvent) => void;
  children?: ReactNode;
}

/** What the list puts each row into. */
export function ListCell({ ref, index, style, onLayout, ...cell }: ListCellProps) {
  const gaps = use(CellGaps);
  useLayoutEffect(() => readInOrder(ref), [ref]);
  return (
    <View
      {...cell}
      ref={ref}
      onLayout={onLayout && ((event) => takeMeasure(onLayout, event))}
      style={[style, gaps[index % gaps.length], placeInOrder(index)]}
    />
  );
}

/**
 * A list that has just got shorter still measures rows that it had, and version 2.3 of the package throws on them. This
 * can go once `validateItemSize` of its RecyclerView asks whether there is such a row.
 */
function takeMeasure(onLayout: (event: LayoutChangeEvent) => void, event: LayoutChangeEvent): void {
  try {
    onLayout(event);
  } catch (error) {
    if (!String(error).includes('not enough layouts')) throw error;
  }
}

/** The columns share the gaps between them, so that all are of one width and the outer edges stay free. */
export function cellGaps(gap: number, columns: number): ViewStyle[] {
  return Array.from({ length: columns }, (_, column) => ({
    paddingBottom: gap,
    paddingStart: (column * gap) / columns,
    paddingEnd: ((columns - 1 - column) * gap) / columns,
  }));
}

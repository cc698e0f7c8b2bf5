import {
  type ReactElement,
  use,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { useWindowDimensions, View, type ViewInstance } from 'react-native';
import { ScrollMoves } from '@/kernel/ui/layout/scroll-moves';
import { space } from '@/kernel/ui/theme/tokens';
import { ALL_ROWS, type RowsNear, rowsNear } from './rows-near';

interface LongRowsProps<T> {
  rows: readonly T[];
  rowKey: (row: T) => string;
  renderRow: (row: T, index: number) => ReactElement;
  gap?: number;
}

/** Fewer are not worth a look. */
const MANY = 40;
const LOOK_AFTER = 200;

/**
 * Rows among the sections of an `AppScroll`, which come step by step. Once there are many, those far from view leave
 * only their room. A list that is a screen of its own is an `AppList`.
 */
export function LongRows<T>({ rows, rowKey, renderRow, gap = space.sm }: LongRowsProps<T>) {
  const column = useRef<ViewInstance>(null);
  const heights = useRef(new Map<string, number>());
  const lookedAt = useRef(0);
  const moves = use(ScrollMoves);
  const { height: windowHeight } = useWindowDimensions();
  const [near, setNear] = useState(ALL_ROWS);

  const look = useEffectEvent(() => {
    if (rows.length <= MANY) return setNear(ALL_ROWS);
    column.current?.measureInWindow((_left, top, width) => {
      // A screen that is hidden has no place.
      if (!width) return;
      const known = rows.map((row) => heights.current.get(rowKey(row)));
      const next = rowsNear({ heights: known, gap, top, windowHeight });
      setNear((now) => (isSame(now, next) ? now : next));
    });
  });
  const follow = useEffectEvent((offset: number) => {
    if (Math.abs(offset - lookedAt.current) < LOOK_AFTER) return;
    lookedAt.current = offset;
    look();
  });
  useEffect(() => moves?.subscribe((offset) => follow(offset)), [moves]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another list, or another length, may need other rows.
  useLayoutEffect(() => look(), [rows]);

  const noteHeight = (key: string, height: number) => {
    heights.current.set(key, height);
  };

  if (rows.length === 0) return null;
  // A list that has just got shorter may end before the rows that were in view.
  const isShorter = near.from >= rows.length;
  const from = isShorter ? Math.max(0, rows.length - MANY) : near.from;
  const above = isShorter ? 0 : near.above - gap;
  return (
    <View ref={column} style={{ gap }}>
      {above > 0 && <View style={{ height: above }} />}
      {rows.slice(from, near.to).map((row, place) => {
        const key = rowKey(row);
        return (
          <Row
            key={key}
            name={key}
            row={row}
            index={from + place}
            render={renderRow}
            onHeight={noteHeight}
          />
        );
      })}
      {near.below > 0 && near.to < rows.length && <View style={{ height: near.below - gap }} />}
    </View>
  );
}

interface RowProps<T> {
  name: string;
  row: T;
  index: number;
  render: (row: T, index: number) => ReactElement;
  onHeight: (name: string, height: number) => void;
}

/** On its own, so that a row stays as it was drawn while others come and go. */
function Row<T>({ name, row, index, render, onHeight }: RowProps<T>) {
  return (
    <View onLayout={({ nativeEvent }) => onHeight(name, nativeEvent.layout.height)}>
      {render(row, index)}
    </View>
  );
}

function isSame(one: RowsNear, other: RowsNear): boolean {
  return one.from === other.from && one.to === other.to && one.below === other.below;
}

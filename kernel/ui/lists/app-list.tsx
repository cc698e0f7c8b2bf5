import { FlashList, type FlashListRef } from '@shopify/flash-list';
import {
  Fragment,
  type ReactElement,
  type Ref,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { bindTabScrollTop } from '@/kernel/nav/tab-scroll-top';
import type { TabId } from '@/kernel/signals/pref-types';
import { useStageDepth } from '@/kernel/stage/stage-depth';
import { ariaWebOnly } from '@/kernel/ui/a11y/aria-web-only';
import {
  SCREEN_SCROLL_PAD,
  TAB_SCROLL_PAD,
  useKeyboardRoom,
  useScroller,
} from '@/kernel/ui/layout/use-scroller';
import { space } from '@/kernel/ui/theme/tokens';
import { CellGaps, cellGaps, ListCell } from './list-cell';
import { ListEnd, type Paging } from './list-end';
import { type ListRead, ListState } from './list-state';
import { RestsWhenCovered } from './rests-when-covered';
import { useFirstRows } from './use-first-rows';
import { usePageEnd } from './use-page-end';
import { useSheetFit } from './use-sheet-fit';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

export interface ListHandle {
  scrollTo(to: { y: number; animated: boolean }): void;
}

export interface AppListProps<T> extends ListRead<T> {
  rowKey: (row: T) => string;
  /** A row that has left the screen is used again for another. One with state of its own needs its `key`, or it takes that along. */
  renderRow: (row: T, index: number) => ReactElement;
  /** Names the build of a row where there are several: rows are used again among their own kind. */
  kindOf?: (row: T) => string;
  gap?: number;
  columns?: number;
  /** Scrolls along, above the rows or what stands in their place. */
  header?: ReactElement | null;
  /** In place of the line that tells how the next page fares. */
  footer?: ReactElement | null;

  /** Asks for the next page, once for each, and at once if the first does not fill the screen. */
  onEndReached?: () => void;
  /** How near the end counts as reached, in heights of the list. */
  onEndReachedThreshold?: number;
  /** How the next page fares; it is asked for only while there is nothing to tell. */
  paging?: Paging | null;

  /** Brings pull to refresh. */
  onRefresh?: () => void;
  refreshing?: boolean;

  /** The tab whose screen this is: its bar gets room below, and a second press on it scrolls to the top. */
  tab?: TabId;
  contentContainerStyle?: StyleProp<ViewStyle>;
  onScroll?: (event: ScrollEvent) => void;
  scrollRef?: Ref<ListHandle>;
  /** Spoken. */
  label?: string;
}

/**
 * A list without an end, on a screen or in a sheet: it draws what is in view. In a sheet it is as high as its rows,
 * up to the room there.
 */
export function AppList<T>({
  rows,
  rowKey,
  renderRow,
  kindOf,
  gap = space.sm,
  columns = 1,
  header,
  paging,
  onEndReached,
  footer,
  onEndReachedThreshold = 1,
  onRefresh,
  refreshing,
  tab,
  contentContainerStyle,
  onScroll,
  scrollRef,
  label,
  ...read
}: AppListProps<T>) {
  const list = useRef<FlashListRef<T>>(null);
  const sheet = useSheetFit();
  const scroller = useScroller({ onRefresh, refreshing });
  const keyboardRoom = useKeyboardRoom();
  const { bottom } = useSafeAreaInsets();
  const isOnScreen = useStageDepth() === 0 && !sheet;
  // Only a screen leaves room for the assistant's floating button: sheets and overlays lie above it.
  const endRoom = isOnScreen ? SCREEN_SCROLL_PAD : space.lg;
  const [isAway, setIsAway] = useState(false);
  const data = rows ?? NO_ROWS;
  const last = data.at(-1);
  const askForPage = usePageEnd(
    { rows: data, end: last === undefined ? '' : `${data.length} ${rowKey(last)}` },
    paging,
    onEndReached,
  );

  useImperativeHandle(scrollRef, () => ({
    scrollTo: ({ y, animated }) => list.current?.scrollToOffset({ offset: y, animated }),
  }));
  useEffect(() => {
    if (!tab) return;
    return bindTabScrollTop(tab, () => list.current?.scrollToTop({ animated: true }));
  }, [tab]);

  const handleScroll = (event: ScrollEvent) => {
    setIsAway(event.nativeEvent.contentOffset.y > AT_TOP);
    onScroll?.(event);
  };

  const Ground = isOnScreen ? RestsWhenCovered : Fragment;
  return (
    <CellGaps value={cellGaps(gap, columns)}>
      <Ground>
        <FlashList
          {...scroller}
          {...sheet}
          {...(label !== undefined && { accessibilityLabel: label, ...GROUP })}
          {...useFirstRows(data)}
          ref={list}
          keyExtractor={(row, index) => (isGone(row) ? `gone ${index}` : rowKey(row))}
          getItemType={kindOf && ((row) => (isGone(row) ? 'gone' : kindOf(row)))}
          maxItemsInRecyclePool={SPARE_ROWS}
          renderItem={({ item, index }) => (isGone(item) ? null : renderRow(item, index))}
          CellRendererComponent={ListCell}
          numColumns={columns}
          ListHeaderComponent={header}
          ListHeaderComponentStyle={{ paddingBottom: gap }}
          ListEmptyComponent={<ListState rows={rows} {...read} />}
          ListFooterComponent={
            footer === undefined ? <ListEnd paging={paging} onRetry={onEndReached} /> : footer
          }
          onEndReached={askForPage}
          onEndReachedThreshold={onEndReachedThreshold}
          maintainVisibleContentPosition={isAway ? KEEPS_PLACE : SHOWS_NEW_ROWS}
          onScroll={handleScroll}
          contentContainerStyle={[
            sheet ? styles.inSheet : { paddingBottom: tab ? TAB_SCROLL_PAD : bottom + endRoom },
            contentContainerStyle,
            !sheet && keyboardRoom,
          ]}
        />
      </Ground>
    </CellGaps>
  );
}

const NO_ROWS: readonly never[] = [];
/** Rows out of view that wait to be used again. Without a limit they are drawn along for good after a leap. */
const SPARE_ROWS = 16;

/** Who is at the top sees what is new there; further down the rows in view stay where they are. */
const AT_TOP = 8;
const KEEPS_PLACE = {};
const SHOWS_NEW_ROWS = { disabled: true };

const GROUP = ariaWebOnly({ role: 'group' });

const styles = StyleSheet.create({
  inSheet: { paddingHorizontal: space.md },
});

/** The list still asks for rows that it had, once it got shorter while another screen covered it. */
function isGone(row: unknown): boolean {
  return row === undefined;
}

import { type ReactNode, type Ref, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewInstance,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { hapticLight } from '@/kernel/platform/haptics';
import { createBroadcast } from '@/kernel/signals/broadcast';
import { ScrollMoves } from './scroll-moves';
import { useFieldInView } from './use-field-in-view';
import { useScrollEnd } from './use-scroll-end';
import { useKeyboardRoom, useScroller } from './use-scroller';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

interface AppScrollProps {
  /** True lets short content grow to the scroller's height, false keeps the scroller as low as its content. */
  fill?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Brings pull to refresh. */
  onRefresh?: () => void;
  refreshing?: boolean;
  onScroll?: (event: ScrollEvent) => void;
  /** For a last section that brings a few rows more. Rows without an end belong into an `AppList`, those that come step by step into `LongRows`: all else is drawn. */
  onEndReached?: () => void;
  /** In points. */
  onEndReachedThreshold?: number;
  scrollRef?: Ref<ScrollViewInstance>;
  children?: ReactNode;
}

/** Scrolls a screen of sections. */
export function AppScroll({
  fill,
  contentContainerStyle,
  onRefresh,
  refreshing,
  onScroll,
  onEndReached,
  onEndReachedThreshold = 160,
  scrollRef,
  children,
}: AppScrollProps) {
  const scroller = useScroller({ onRefresh, refreshing });
  const keyboardRoom = useKeyboardRoom();
  const { scroller: ownRef, noteScroll } = useFieldInView(scrollRef);
  const [moves] = useState(() => createBroadcast<number>());
  const endsNow = useScrollEnd(onEndReachedThreshold);

  const handleScroll = (event: ScrollEvent) => {
    noteScroll(event.nativeEvent);
    moves.emit(event.nativeEvent.contentOffset.y);
    onScroll?.(event);
    if (onEndReached && endsNow(event.nativeEvent)) {
      hapticLight();
      onEndReached();
    }
  };

  return (
    <ScrollView
      {...scroller}
      ref={ownRef}
      style={fill === false ? styles.hug : styles.fill}
      contentContainerStyle={[fill && styles.grow, contentContainerStyle, keyboardRoom]}
      onScroll={handleScroll}
    >
      <ScrollMoves value={moves}>{children}</ScrollMoves>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  hug: { flexGrow: 0, flexShrink: 1 },
  grow: { flexGrow: 1 },
});

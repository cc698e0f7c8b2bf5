import { useRef } from 'react';
import type {
  LayoutChangeEvent,
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollViewInstance,
} from 'react-native';
import { TAB_SCROLL_PAD } from '@/kernel/ui/layout/use-scroller';

/** Enough of the segment to see that it has changed. */
const CONTENT_IN_VIEW = 120;

/** Keeps the rail where it can be seen when another segment takes the place of a longer one, or of one further down. */
export function useRailScroll(gap: number) {
  const scrollRef = useRef<ScrollViewInstance>(null);
  const at = useRef({ y: 0, height: 0, rail: 0, railEnd: 0 });
  /** Scrolling was requested before the place of the tabs was known. */
  const isDue = useRef(false);

  function keepRailInView() {
    const { y, height, rail, railEnd } = at.current;
    isDue.current = railEnd === 0;
    if (isDue.current) return;
    const lowest = y + height - TAB_SCROLL_PAD;
    const isInView = rail - gap >= y && railEnd + CONTENT_IN_VIEW <= lowest;
    if (!isInView) scrollRef.current?.scrollTo({ y: Math.max(0, rail - gap), animated: true });
  }

  return {
    scrollRef,
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      at.current.y = nativeEvent.contentOffset.y;
    },
    onScreenLayout({ nativeEvent }: LayoutChangeEvent) {
      at.current.height = nativeEvent.layout.height;
    },
    onRailLayout({ nativeEvent }: LayoutChangeEvent) {
      const { y, height } = nativeEvent.layout;
      at.current.rail = y;
      at.current.railEnd = y + height;
      if (isDue.current) keepRailInView();
    },
    keepRailInView,
  };
}

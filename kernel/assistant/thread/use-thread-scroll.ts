import { type RefObject, useEffect, useEffectEvent, useRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { AssistantLine } from '@/kernel/bff/threads/assistant-line';

/** What any list of a conversation can do. */
interface ThreadScroller {
  scrollToEnd(options: { animated: boolean }): unknown;
  scrollToIndex(options: { index: number; animated: boolean; viewOffset: number }): unknown;
}

interface ThreadView {
  lines: readonly AssistantLine[];
  /** A reply grows at the end. */
  isStreaming: boolean;
  /** The line that somebody came for. As long as there is one, the list follows no end. */
  focusLineId: string;
  /** A new one brings the same line into view once more. */
  focusNonce: number | undefined;
}

const NEAR_END = 56;
const ABOVE_FOCUS = 12;

/**
 * Keeps the newest words in view for those who are at the end, and leaves everybody else where they read. Who sends
 * something is taken to the end from wherever they are.
 */
export function useThreadScroll(
  list: RefObject<ThreadScroller | null>,
  { lines, isStreaming, focusLineId, focusNonce }: ThreadView,
) {
  const follows = useRef(true);
  const isHeld = useRef(false);
  const offset = useRef(0);
  const height = useRef(0);
  const contentHeight = useRef(0);
  const last = lines.at(-1);
  const sentId = last?.role === 'user' ? last.id : undefined;
  const focusAt = focusLineId ? lines.findIndex(({ id }) => id === focusLineId) : -1;
  const canFocus = focusAt >= 0;
  const startAt = canFocus ? focusAt : lines.length - 1;
  const hasStarted = useRef(false);

  function follow(animated: boolean) {
    // A conversation that has only its welcome is read from the start.
    if (lines.length < 2 || focusLineId) return;
    if (follows.current && !isHeld.current) list.current?.scrollToEnd({ animated });
  }

  const followSent = useEffectEvent(() => {
    follows.current = true;
    follow(true);
  });
  const showFocus = useEffectEvent(() => {
    follows.current = false;
    // There it starts by itself: both at once would leave gaps between its rows.
    if (!hasStarted.current) return;
    list.current?.scrollToIndex({ index: focusAt, animated: true, viewOffset: -ABOVE_FOCUS });
  });

  useEffect(() => {
    if (sentId) followSent();
  }, [sentId]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another line, or a new nonce, asks for the focus anew
  useEffect(() => {
    if (canFocus) showFocus();
    hasStarted.current = true;
  }, [canFocus, focusLineId, focusNonce]);

  const letGo = () => {
    isHeld.current = false;
  };

  return {
    // The welcome alone is read from its first line.
    initialScrollIndex: startAt > 0 ? startAt : undefined,
    initialScrollIndexParams: canFocus ? { viewOffset: -ABOVE_FOCUS } : undefined,
    // In a browser: the list's own moves end the one of a wheel before any scrolling is told.
    onWheel({ deltaY }: { deltaY: number }) {
      if (deltaY < 0 && offset.current > 0) follows.current = false;
    },
    // Under a finger the list belongs to the finger.
    onTouchStart() {
      isHeld.current = true;
    },
    onTouchEnd: letGo,
    onTouchCancel: letGo,
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
      const below = contentSize.height - contentOffset.y - layoutMeasurement.height;
      // The first move up counts, or a growing reply would fight the finger. At the very end it is no move: there the
      // list is only held within what is left of its rows. Nor is it one where the list has measured its rows anew.
      const isUsers = isHeld.current || contentSize.height === contentHeight.current;
      if (contentOffset.y < offset.current && below > 1 && isUsers) follows.current = false;
      else if (below < NEAR_END) follows.current = true;
      offset.current = contentOffset.y;
      contentHeight.current = contentSize.height;
    },
    onContentSizeChange: () => follow(!isStreaming),
    /** The keyboard, or a composer of more lines, takes room from the end. */
    onLayout({ nativeEvent }: LayoutChangeEvent) {
      const shrinks = nativeEvent.layout.height < height.current;
      height.current = nativeEvent.layout.height;
      if (shrinks) follow(false);
    },
  };
}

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
    // If the conversation has only its welcome message, it stays at the top, so that the message can be read from its
    // start.
    if (lines.length < 2 || focusLineId) return;
    if (follows.current && !isHeld.current) list.current?.scrollToEnd({ animated });
  }

  const followSent = useEffectEvent(() => {
    follows.current = true;
    follow(true);
  });
  const showFocus = useEffectEvent(() => {
    follows.current = false;
    // The list starts at this line by itself. Scrolling there as well would leave gaps between the rows.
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
    // Needed in browsers: while a reply grows, the list's own scrolling interrupts that of the mouse wheel before it is
    // reported.
    onWheel({ deltaY }: { deltaY: number }) {
      if (deltaY < 0 && offset.current > 0) follows.current = false;
    },
    // While a finger touches the list, it must not scroll by itself.
    onTouchStart() {
      isHeld.current = true;
    },
    onTouchEnd: letGo,
    onTouchCancel: letGo,
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
      const below = contentSize.height - contentOffset.y - layoutMeasurement.height;
      // Stop following at the first move up, or a growing reply would scroll against the finger. Two kinds of moves
      // don't count, because the list makes them itself: at the very end, when rows have become shorter, and after it
      // has measured its rows again.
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

import { useRef } from 'react';
import type { NativeScrollEvent } from 'react-native';

const REPORT_GAP_MS = 500;

/** Tells whether a scroll event means "the end is near", at most once in a while. */
export function useScrollEnd(threshold: number): (event: NativeScrollEvent) => boolean {
  const reportedAt = useRef(Number.NEGATIVE_INFINITY);
  return (event) => {
    const now = performance.now();
    if (!isNearEnd(event, threshold) || now - reportedAt.current <= REPORT_GAP_MS) return false;
    reportedAt.current = now;
    return true;
  };
}

/** Content shorter than its scroller has no end to come near to. */
function isNearEnd(
  { layoutMeasurement, contentOffset, contentSize }: NativeScrollEvent,
  threshold: number,
): boolean {
  const seen = layoutMeasurement.height + contentOffset.y;
  return contentSize.height > layoutMeasurement.height && seen >= contentSize.height - threshold;
}

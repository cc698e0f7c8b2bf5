import type { GestureResponderEvent, ScrollViewProps } from 'react-native';

/** For every scroller that moves sideways, whatever it holds. */
export const SIDEWAYS_SCROLL = {
  horizontal: true,
  decelerationRate: 'fast',
  snapToAlignment: 'start',
  keyboardShouldPersistTaps: 'handled',
  showsHorizontalScrollIndicator: false,
  // In a browser the swipe that closes a sheet or goes back would follow the same finger.
  onTouchMove: (event: GestureResponderEvent) => event.stopPropagation(),
} as const satisfies ScrollViewProps;

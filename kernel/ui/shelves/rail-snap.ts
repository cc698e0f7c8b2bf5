import type { ViewStyle } from 'react-native';

/** Phones snap by the scroller's own interval. */
export const RAIL_SNAP: ViewStyle = {};
export const STOP_SNAP: ViewStyle = {};

import type { ScrollViewInstance } from 'react-native';

/** On a phone the screen reader scrolls by itself. */
export function letKeysScroll(_scroller: ScrollViewInstance | null): void {}

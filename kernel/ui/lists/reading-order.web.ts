import type { RefObject } from 'react';
import type { ViewInstance, ViewStyle } from 'react-native';

/** A row takes whichever cell is free, so the page's own order is none: without this the Tab key would jump about. */
export function placeInOrder(index: number): ViewStyle | undefined {
  return { readingOrder: String(index) } as ViewStyle;
}

export function readInOrder(cell: RefObject<ViewInstance | null>): void {
  const node: unknown = cell.current;
  if (!(node instanceof HTMLElement)) return;
  node.parentElement?.style.setProperty('reading-flow', 'source-order');
}

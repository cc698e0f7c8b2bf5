import type { RefObject } from 'react';
import type { ViewInstance, ViewStyle } from 'react-native';

/** A phone reads the rows from top to bottom, wherever they stand in the tree. */
export function placeInOrder(_index: number): ViewStyle | undefined {
  return undefined;
}

export function readInOrder(_cell: RefObject<ViewInstance | null>): void {}

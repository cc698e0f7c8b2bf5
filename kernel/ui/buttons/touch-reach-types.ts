import type { ReactNode } from 'react';
import type { Insets, PressableProps } from 'react-native';

/** How far a finger may miss a target, on all sides or on each. */
export type TouchSlop = number | Insets;

export interface TouchReach {
  /** For the pressable itself. */
  props: Pick<PressableProps, 'hitSlop' | 'onLayout'>;
  /** Stands first in it, below its content. */
  area: ReactNode;
}

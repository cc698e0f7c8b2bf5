import { useState } from 'react';
import type { TouchReach, TouchSlop } from './touch-reach-types';

const FINGER = 44;

/** Lets a target be hit with ease: without a slop of its own it reaches as far as a finger needs. */
export function useTouchReach(slop?: TouchSlop): TouchReach {
  const [across, setAcross] = useState(0);
  const [down, setDown] = useState(0);
  if (slop !== undefined) return { props: { hitSlop: slop }, area: null };
  const hitSlop = { top: down, bottom: down, left: across, right: across };
  return {
    props: {
      hitSlop,
      onLayout: ({ nativeEvent: { layout } }) => {
        setAcross(Math.max(0, (FINGER - layout.width) / 2));
        setDown(Math.max(0, (FINGER - layout.height) / 2));
      },
    },
    area: null,
  };
}

import type { WheelEvent } from 'react';

/** For a scroller that moves by itself: its own moves end the one of a wheel before any scrolling is told. */
export function onWheelUp(run: () => void): object {
  return {
    onWheel: ({ deltaY }: WheelEvent) => {
      if (deltaY < 0) run();
    },
  };
}

import type { CSSProperties } from 'react';
import type { TouchReach, TouchSlop } from './touch-reach-types';

/** A browser knows no slop: there an area that cannot be seen stands out beyond the target. */
export function useTouchReach(slop?: TouchSlop): TouchReach {
  const area = slop === 0 ? null : <span style={slop === undefined ? FINGER : beyond(slop)} />;
  return { props: {}, area };
}

const BELOW: CSSProperties = { position: 'absolute', zIndex: -1 };

const FINGER: CSSProperties = {
  ...BELOW,
  top: '50%',
  left: '50%',
  width: '100%',
  height: '100%',
  minWidth: 44,
  minHeight: 44,
  transform: 'translate(-50%, -50%)',
};

function beyond(slop: TouchSlop): CSSProperties {
  const {
    top = 0,
    bottom = 0,
    left = 0,
    right = 0,
  } = typeof slop === 'number' ? { top: slop, bottom: slop, left: slop, right: slop } : slop;
  return { ...BELOW, top: -top, bottom: -bottom, left: -left, right: -right };
}

import { useRef } from 'react';

/** Longer than a double tap, and than a slow phone needs to draw what the first tap has done. */
const HASTY_MS = 600;

interface SendOrStop {
  /** A reply is on its way. */
  busy: boolean;
  onSend: () => void;
  onStop?: () => void;
}

/** Both stand in one place: the second tap of a hasty finger must not stop what the first has sent. */
export function useSendOrStop({ busy, onSend, onStop }: SendOrStop) {
  const sentAt = useRef(Number.NEGATIVE_INFINITY);
  const send = () => {
    sentAt.current = performance.now();
    onSend();
  };
  const stop = () => {
    if (performance.now() - sentAt.current > HASTY_MS) onStop?.();
  };
  return { send, stop: busy && onStop ? stop : undefined };
}
